/*
 * Puts together the page of one plant. The id in the address leads to the content, useGardenCopy
 * joins it to the user's own copy, and the result decides between a skeleton and a layout with one
 * of three pages in it. The section navigator ties the bar of sections to the info page, whose
 * parts register their views with it. The save button stands in the footer only while the plant
 * isn't in the garden.
 */
import { StyleSheet } from 'react-native';
import { Button, DetailPageSkeleton, View, WarningCard } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { PlantNotes } from '@/features/my-garden/plant-notes/plant-notes';
import { SaveToGardenModal } from '@/features/my-garden/save-to-garden/save-to-garden-modal';
import { useGetReminderSummaryQuery } from '@/features/reminders/endpoints';
import { PlantDetailPage } from '../constants';
import { GoHome } from '../frame/go-home';
import { PlantDetailLayout } from '../frame/plant-detail-layout';
import { Sections } from '../frame/sections';
import { TopSection } from '../frame/top-section';
import { ToxicitySection } from '../frame/toxicity-section';
import { useSectionNavigator } from '../frame/use-section-navigator';
import { CareGuide } from './care-guide/care-guide';
import { PlantInfo } from './info/plant-info';
import { getPlantDetailSections } from './plant-detail-sections';
import { selectPlantDetail } from './slice';
import { useGardenCopy } from './use-garden-copy';
import { useLandingEvents } from './use-landing-events';
import { useLeaveOffline } from './use-leave-offline';
import { usePlantDetailContent } from './use-plant-detail-content';
import { useSaveToGarden } from './use-save-to-garden';
import { useScrollToEnd } from './use-scroll-to-end';

const { PLANT_NOTES, PLANT_INFO, CARE_GUIDE } = PlantDetailPage;
/**
 * The notes lie on the primary surface, the other two pages on the secondary.
 */
const { backgroundPrimary, backgroundSecondary } = colorTokens.surface;

/** One catalogue plant; a plant of the user's garden also has notes and a care guide. */
export function PlantDetail() {
  const { id, referrer } = useAppLocalSearchParams();
  const { content, isLoading } = usePlantDetailContent(id);
  // Everything below draws plantDetail and not content, which doesn't yet take the garden's copy
  // into account.
  const { plantDetail, isPlantOnGarden } = useGardenCopy(id, content);
  // Both come from the store, so other components can change the page or hold the scrolling still
  // without props from here.
  const { selectedPage, scrollEnabled } = useAppSelector(selectPlantDetail);
  // This setSectionRef takes the view first and the section second, while PlantInfo hands them
  // over the other way round; the arrow function passed to PlantInfo swaps them.
  const { scrollViewRef, onScroll, setSectionRef, scrollToSection } = useSectionNavigator();
  // The name may still be undefined here, but the button that calls handleSaveToGarden is drawn
  // only when plantDetail is there.
  const { sheetRef, isSaving, handleSaveToGarden } = useSaveToGarden(id, plantDetail?.name);
  // Works on the navigator's ref, as the notes scroll the same view as the sections; PlantNotes
  // calls it when an attachment has been added.
  const scrollToEnd = useScrollToEnd(scrollViewRef);
  useLeaveOffline();
  // Reports an arrival even if the plant never loads, whereas the event in PlantInfo needs content
  // to be drawn.
  useLandingEvents(id, referrer);

  // A null plantId becomes undefined, so only one kind of absence is passed on.
  const gardenId = plantDetail?.gardenPlant?.plantId ?? undefined;
  // The fallback only satisfies the argument's type: without a gardenId the query is skipped, as
  // it is until the plant counts as one of the garden.
  const { data: summary } = useGetReminderSummaryQuery(gardenId ?? '', {
    skip: !gardenId || !isPlantOnGarden,
  });

  // The early returns stand below all the hooks, which React must meet in the same order on each
  // render.
  if (!id) return <GoHome />;
  // A plantDetail already at hand isn't drawn while isLoading holds.
  if (!plantDetail || isLoading) {
    return (
      // react-native-web's ScrollView takes its ref only once, when it is first drawn.
      <PlantDetailLayout ref={scrollViewRef} scrollable={false}>
        <DetailPageSkeleton embeddedInLayout />
      </PlantDetailLayout>
    );
  }

  // The choice is shared by all open plants, and a plant outside the garden has but this page.
  const page = isPlantOnGarden ? selectedPage : PLANT_INFO;
  // One page is mounted at a time, so a change of page takes the info page's sections away and
  // their refs are called with null. selectedPage itself is left alone when the plant is outside
  // the garden, and it applies as soon as the plant has been saved.
  return (
    <PlantDetailLayout
      ref={scrollViewRef}
      onScroll={onScroll}
      scrollable={scrollEnabled}
      backgroundColor={page === PLANT_NOTES ? backgroundPrimary : backgroundSecondary}
      coverImages={plantDetail.images}
      coverPreviews={plantDetail.previews}
      footerActions={
        !isPlantOnGarden && (
          <Button title={t('plantDetail:saveToMyGarden')} loading={isSaving} onPress={handleSaveToGarden} />
        )
      }
    >
      <View color={backgroundPrimary} style={page === PLANT_INFO && styles.raised}>
        <TopSection
          plantName={plantDetail.name}
          plantBotanicalName={plantDetail.botanicalName}
          isPlantOnGarden={isPlantOnGarden}
        />
        {page === PLANT_INFO && (
          <>
            <Sections sections={getPlantDetailSections(plantDetail)} onSectionSelected={scrollToSection} />
            <View px={normalizedSizes.size5}>
              <ToxicitySection
                isPoisonousToHumans={plantDetail.poisonousToHumans}
                isPoisonousToAnimals={plantDetail.poisonousToAnimals}
              />
            </View>
            <WarningCard
              title={t('plantDetail:disclaimerCard.title')}
              content={t('plantDetail:disclaimerCard.content')}
              outlined={false}
              showInfoIcon={false}
              style={disclaimer}
            />
          </>
        )}
      </View>
      {/* The sheet stays when the plant has been saved: it still tells of it. */}
      <SaveToGardenModal
        sheetRef={sheetRef}
        plantId={id}
        plantName={plantDetail.name}
        plantImage={plantDetail.images[0]}
      />
      {page === PLANT_INFO && (
        <PlantInfo
          content={plantDetail}
          setSectionRef={(section, view) => setSectionRef(view, section)}
          scrollToSection={scrollToSection}
        />
      )}
      {page === CARE_GUIDE && <CareGuide plantDetail={plantDetail} plantStatusSummary={summary?.data} />}
      {page === PLANT_NOTES && <PlantNotes plantGardenId={gardenId} onAttachmentAdded={scrollToEnd} />}
    </PlantDetailLayout>
  );
}

/**
 * Lifts the upper block off the info page below it: the shadow properties do so on iOS, elevation
 * on Android.
 */
const styles = StyleSheet.create({
  raised: {
    marginBottom: normalize(5, 'height'),
    shadowColor: colorTokens.base.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 1,
    elevation: 2,
  },
});

// A plain object: in a browser a style sheet's padding yields to the card's own.
const disclaimer = { marginTop: normalizedSizes.size5, paddingHorizontal: normalizedSizes.size5 };
