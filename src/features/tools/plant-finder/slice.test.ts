/*
 * Runs the filter actions through the bare reducer, without a store, and checks the order of the
 * keys and when the filters count as empty.
 */
import {
  findAndRemoveFilter,
  plantFinderReducer,
  resetSelectedFilters,
  selectIsFiltersEmpty,
  setSelectedFilters,
} from './slice';

/**
 * An undefined state and an action that no reducer knows yield the initial state, on which the
 * given actions are then applied from left to right.
 */
const run = (...actions: Parameters<typeof plantFinderReducer>[1][]) =>
  actions.reduce(plantFinderReducer, plantFinderReducer(undefined, { type: 'start' }));
const isEmpty = (plantFinder: ReturnType<typeof run>) => selectIsFiltersEmpty({ plantFinder });

it('keeps the filters in the order in which they were first chosen', () => {
  const { selectedFilters } = run(
    setSelectedFilters({ light: 'sun' }),
    setSelectedFilters({ size: 'small' }),
    setSelectedFilters({ light: null }),
  );
  // Compared as entries, because toEqual on two objects would pass whatever the order of their
  // keys.
  expect(Object.entries(selectedFilters)).toEqual([
    ['light', null],
    ['size', 'small'],
  ]);
});

it('removes one value after the other', () => {
  const chosen = setSelectedFilters({ category: ['3', '7'], light: 'sun' });
  const without3 = run(chosen, findAndRemoveFilter({ key: 'category', value: '3' }));
  expect(without3.selectedFilters.category).toEqual(['7']);
  expect(isEmpty(without3)).toBe(false);

  const nothing = [
    findAndRemoveFilter({ key: 'category', value: '7' }),
    findAndRemoveFilter({ key: 'light', value: 'sun' }),
  ];
  // Goes on from the state in which '7' is the last category, so both keys end as null rather than
  // disappearing.
  const state = nothing.reduce(plantFinderReducer, without3);
  expect(state.selectedFilters).toEqual({ category: null, light: null });
  expect(isEmpty(state)).toBe(true);
  expect(isEmpty(run(chosen, resetSelectedFilters()))).toBe(true);
});
