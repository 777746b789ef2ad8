/*
 * Shows the stored results in a sheet that its parent opens through a ref. The outer component
 * owns the sheet and the navigation, the inner one draws the list from a copy of the results.
 * Pressing a candidate replaces the screen with the detail page of the current kind, and retaking
 * just hides the sheet, which uncovers the camera. The question about the results scrolls along at
 * the end of the list, while the button stays at the foot.
 */
import { useNavigation } from 'expo-router';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, PlantCard, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { detailRoute } from '../config';
import { useReplaceScreen } from '../process/use-replace-screen';
import type { IdentificationResult } from '../schemas';
import { selectIdentification } from '../slice';
import { FeedbackBox } from './feedback-box';
import { CheckListIcon } from './icons';

/**
 * Opening is all the parent may do; hiding is decided in here, by the retake button or by the
 * screen losing focus.
 */
export type PotentialResultModalHandle = { open: () => void };

/** Lists what a photo may show when the identification is not sure, above the camera. */
export function PotentialResultModal({ ref }: { ref?: Ref<PotentialResultModalHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const navigation = useNavigation();
  const replaceScreen = useReplaceScreen();
  const { identificationType } = useAppSelector(selectIdentification);

  // Without a dependency list the handle is made anew at each render. That does no harm, as it
  // looks up the sheet at the moment of the call.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.show() }));
  // A sheet lies above every screen and would cover the next one too.
  useEffect(() => navigation.addListener('blur', () => sheet.current?.hide()), [navigation]);

  // Selecting calls no hide itself and leaves that to the blur listener above. Candidate 2 of a
  // disease leads to the route /disease-detail with the id "2".
  return (
    <Sheet
      ref={sheet}
      isModal
      showClose={false}
      useScrollView={false}
      // The candidates scroll by themselves.
      enableContentPanningGesture={false}
      style={styles.sheet}
    >
      <PotentialResults
        onSelect={({ id }) => replaceScreen(detailRoute(identificationType, id))}
        onRetake={() => sheet.current?.hide()}
      />
    </Sheet>
  );
}

type PotentialResultsProps = { onSelect: (candidate: IdentificationResult) => void; onRetake: () => void };

/**
 * Gets its actions from outside and knows nothing of the sheet or the router.
 */
function PotentialResults({ onSelect, onRetake }: PotentialResultsProps) {
  // This value follows the store, but useState takes it at the first render alone. Reading the
  // live value further down would empty the list and turn its count to 0 as soon as the results
  // are reset.
  const { identificationResult } = useAppSelector(selectIdentification);
  // The results are let go while the sheet is still sliding away.
  const [candidates] = useState(identificationResult);
  // The key is the candidate's id, so ids must differ within one set of results. Results without a
  // botanical name, such as diseases, get a card without a scientific name.
  return (
    <>
      <View row centerX space={normalizedSizes.size4} style={styles.header}>
        <CheckListIcon />
        <View flex={1}>
          <Text role="heading" weight="bold">
            {t('potentialResults:title')}
          </Text>
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
            {t('potentialResults:subtitle', { count: candidates.length })}
          </Text>
        </View>
      </View>
      <ScrollView style={styles.body}>
        {candidates.map((candidate) => (
          <PlantCard
            key={candidate.id}
            commonName={candidate.name}
            scientificName={'botanicalName' in candidate ? candidate.botanicalName : undefined}
            imageURL={candidate.thumbnail.url}
            onPress={() => onSelect(candidate)}
          />
        ))}
        {/* Keeps its height when the box has gone, so that the sheet does not jump under the finger. */}
        <View centerY height={normalizedSizes.size32} px={normalizedSizes.size5}>
          <FeedbackBox />
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button title={t('common:retake')} onPress={onRetake} />
      </View>
    </>
  );
}

/**
 * One colour for the line under the header and the line above the footer.
 */
const { border } = colorTokens.componentColors.borders.primaryBorder;

/**
 * The sheet has no padding of its own, so the lines of header and footer run from edge to edge.
 * The limit on the body's height makes a long list scroll inside it instead of pushing the retake
 * button out of view.
 */
const styles = StyleSheet.create({
  sheet: { padding: 0 },
  header: {
    paddingHorizontal: normalizedSizes.size5,
    paddingBottom: normalizedSizes.size4,
    borderBottomWidth: 1,
    borderColor: border,
  },
  body: { maxHeight: normalize(520, 'height'), backgroundColor: colorTokens.surface.backgroundSecondary },
  footer: {
    paddingHorizontal: normalizedSizes.size5,
    paddingTop: normalizedSizes.size4,
    borderTopWidth: 1,
    borderColor: border,
  },
});
