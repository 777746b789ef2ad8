/*
 * Checks how many dots are drawn and which one is lit as the active page moves through short and
 * long rows. The page is set through the ref, as a carousel would do it, and the lit dot is found
 * by its colour.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { Pagination, type PaginationHandle } from './pagination';

// On page 15 of 30 the active index is 14 and the row starts at 14 - 8 = 6, so the ninth dot is
// lit. On page 30 the start is held at 30 - 17 = 13, which lights the last.
it.each([
  { page: 4, of: 4, dots: 4, lit: 4 },
  { page: 1, of: 30, dots: 17, lit: 1 },
  { page: 5, of: 30, dots: 17, lit: 5 },
  { page: 15, of: 30, dots: 17, lit: 9 },
  { page: 30, of: 30, dots: 17, lit: 17 },
])('lights dot $lit of $dots on page $page of $of', ({ page, of, dots, lit }) => {
  const ref = createRef<PaginationHandle>();
  render(<Pagination ref={ref} totalDotCount={of} activeDotColor="red" />);
  act(() => ref.current?.setActiveDotIndex(page - 1));
  const row = screen.toJSON() as ReactTestRendererJSON;
  const colors = (row.children as ReactTestRendererJSON[]).map(
    (dot) => StyleSheet.flatten(dot.props.style).backgroundColor,
  );
  expect(colors).toHaveLength(dots);
  expect(colors.indexOf('red')).toBe(lit - 1);
});
