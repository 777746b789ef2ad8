/*
 * Draws a plant's three page buttons as a row of tabs; the chosen page lives in the store, where a
 * press writes it and the row reads it back.
 */
import { useEffect } from 'react';
import { PagerButton, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { PlantDetailPage } from '../constants';
import { selectPlantDetail, setSelectedPage } from '../plant/slice';

const { PLANT_NOTES, PLANT_INFO, CARE_GUIDE } = PlantDetailPage;

export function DetailPagerSelection() {
  const { selectedPage } = useAppSelector(selectPlantDetail);
  const dispatch = useAppDispatch();
  // The store outlives this component: without the reset on unmount, the next plant would start on
  // the page chosen last.
  useEffect(() => () => void dispatch(setSelectedPage(PLANT_INFO)), [dispatch]);
  return (
    <View row role="tablist">
      {[PLANT_NOTES, PLANT_INFO, CARE_GUIDE].map((page) => (
        <PagerButton
          key={page}
          text={t(`plantDetail:pagerTitles.${page}`)}
          isSelected={page === selectedPage}
          onPress={() => dispatch(setSelectedPage(page))}
        />
      ))}
    </View>
  );
}
