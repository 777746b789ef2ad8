/*
 * Shows the user's figures for one of four periods. A single query brings the summary of them all,
 * and the chosen period merely picks its record, so switching asks the server for nothing. That
 * record feeds three sections: identified plants, care and diagnoses. The scroll view is steered
 * from here as well: back to the top on a new period, and to the care section when that one opens.
 */
import { useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Banner, Header, HorizontalSegmentedControl, View } from '@/components';
import { t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { useGetPlantStatisticsSummaryQuery } from '../endpoints';
import { CareBreakdownContent } from './care-breakdown-content';
import { CareIcon, DiagnoseIcon, IdentificationIcon } from './icons';
import { PlantStatisticsSkeleton } from './plant-statistics-skeleton';
import { RecentPlantsContent } from './recent-plants-content';
import { SectionItem } from './section-item';
import { calculateTotalCare, formatDateRange } from './statistics';

/**
 * `value` is what the control reports and, except for 'total', also the number of months; `record`
 * is the key in the summary. So '3' reads last3Months, is labelled with a count of 3 and gives a
 * date range of 3 months.
 */
const periods = [
  { value: '1', record: 'last1Month' },
  { value: '3', record: 'last3Months' },
  { value: '6', record: 'last6Months' },
  { value: 'total', record: 'total' },
] as const;
type Period = (typeof periods)[number];

/**
 * Has to be asked before `value` is turned into a number, since Number('total') is NaN.
 */
const isTotal = ({ value }: Period) => value === 'total';

/** What the user has identified, cared for and diagnosed in a chosen period. */
export function PlantStatistics() {
  const { data: summary, isLoading, refetch } = useGetPlantStatisticsSummaryQuery();
  // Drives the pull-to-refresh spinner alone. The skeleton depends on isLoading instead.
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [period, setPeriod] = useState<Period>(periods[0]);
  const scrollView = useRef<ScrollView>(null);
  // Kept in a ref because it is read only when the care section opens; a new measurement needs no
  // render.
  const careTop = useRef(0);
  const { bottom } = useSafeAreaInsets();
  const now = useNow();

  // Until the summary is there, both parts are undefined: the identified and diagnosed counts are
  // then passed on as undefined, while the care total becomes 0.
  const { identify, reminderActivity } = summary?.data[period.record] ?? {};
  const totalCare = reminderActivity ? calculateTotalCare(reminderActivity) : 0;

  const choosePeriod = (chosen: string) => {
    // The control hands back a plain string, so the matching entry is looked up again, with the
    // first period as the fallback.
    setPeriod(periods.find(({ value }) => value === chosen) ?? periods[0]);
    scrollView.current?.scrollTo({ y: 0, animated: true });
  };

  // The spinner stays for as long as the awaited refetch takes, and the figures already shown
  // remain below it.
  const refresh = async () => {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  };

  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible center={t('plantStatistics:title')} />
      <HorizontalSegmentedControl
        items={periods.map((item) => ({
          value: item.value,
          label: isTotal(item)
            ? t('plantStatistics:segments.total')
            : t('plantStatistics:segments.month', { count: Number(item.value) }),
        }))}
        selectedValue={period.value}
        onValueChange={choosePeriod}
      />
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        {isLoading ? (
          <PlantStatisticsSkeleton />
        ) : (
          <>
            <Banner
              animateSubtitle
              title={t('plantStatistics:banner.title')}
              subtitle={
                isTotal(period)
                  ? t('plantStatistics:banner.allTime')
                  : formatDateRange(Number(period.value), now)
              }
            />
            <SectionItem
              title={t('plantStatistics:sections.identification.title')}
              text={t('plantStatistics:sections.identification.text')}
              icon={<IdentificationIcon />}
              count={identify?.plant}
              renderContent={
                !!identify?.recentPlants.length && (
                  <RecentPlantsContent
                    title={t('plantStatistics:sections.identification.recentTitle')}
                    recentPlants={identify.recentPlants}
                  />
                )
              }
            />
            <View
              onLayout={({ nativeEvent }) => {
                // The wrapper exists to be measured. Its y counts from the top of the scrolled
                // content, so it can serve as a scroll offset as it is. It is reported anew when
                // the section above grows or shrinks, which keeps the target of onExpand right.
                careTop.current = nativeEvent.layout.y;
              }}
            >
              <SectionItem
                title={t('plantStatistics:sections.care.title')}
                text={t('plantStatistics:sections.care.text')}
                icon={<CareIcon />}
                count={totalCare}
                renderContent={
                  <CareBreakdownContent reminderActivity={reminderActivity} totalCareCount={totalCare} />
                }
                onExpand={() => scrollView.current?.scrollTo({ y: careTop.current, animated: true })}
              />
            </View>
            <SectionItem
              title={t('plantStatistics:sections.diagnosis.title')}
              text={t('plantStatistics:sections.diagnosis.diagnosed')}
              icon={<DiagnoseIcon />}
              count={identify?.disease}
            />
          </>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The gap separates the banner and the sections; the bottom padding is replaced in the component
 * by one that includes the safe area.
 */
const styles = StyleSheet.create({
  content: { gap: normalizedSizes.size5, padding: normalizedSizes.size5 },
});
