/*
 * Decides when to show the interview invitation and opens the interview page on acceptance. A
 * request is a flag in the store, raised by the first visit to `/home` or from elsewhere. An
 * effect sees the flag, shows the sheet if the run is listed and an address is configured, and
 * lowers the flag again. Acceptance sets a second flag, which stops later requests from reaching
 * that decision.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import {
  selectCurrentPathname,
  selectIsInterviewPopupDismissed,
  selectRunCount,
  selectShowInterviewPopup,
  setIsInterviewPopupDismissed,
  setShowInterviewPopup,
} from '@/analytics/slice';
import { Button, Image, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { SparksIcon } from '@/design-system/icons/sparks-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { canOpenLink, openLink } from '@/platform/links';
import { Unasked } from '../unasked';

/** Invites users to an interview, in the runs that remote configuration lists, until they accept. */
export function UserInterviewSheet() {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const { sessions, interviewLink } = useAppSelector(selectRemoteConfig).values.userInterviewConfig;
  const runCount = useAppSelector(selectRunCount);
  const isAskedFor = useAppSelector(selectShowInterviewPopup);
  const isDismissed = useAppSelector(selectIsInterviewPopupDismissed);
  // An address of blanks alone becomes an empty string, which `decide` treats as no address.
  const address = interviewLink.trim();
  useAskOnFirstHome();

  // An effect event reads the latest configuration and run count without being a dependency of the
  // effect, so a change in these alone doesn't show the sheet.
  const decide = useEffectEvent(() => {
    if (sessions.includes(runCount) && address) {
      sheet.current?.show();
      logEvent('interview_popup_displayed', {}, 'all');
    }
    // Lowered even if nothing was shown. Were it left true, setting it to true again would change
    // nothing, and the effect wouldn't run for the next request.
    dispatch(setShowInterviewPopup(false));
  });
  useEffect(() => {
    if (isAskedFor && !isDismissed) decide();
  }, [isAskedFor, isDismissed]);

  // The press is logged and the acceptance stored before the link is tried, so they hold even if
  // the page can't be opened. The promise can be dropped because `openIfPossible` catches its own
  // errors.
  const accept = () => {
    logEvent('interview_cta_clicked', {}, 'all');
    dispatch(setIsInterviewPopupDismissed(true));
    dispatch(setShowInterviewPopup(false));
    sheet.current?.hide();
    void openIfPossible(address);
  };

  return (
    <Sheet
      ref={sheet}
      isModal
      stackBehavior="push"
      showClose={false}
      scrollEnabled
      enablePanDownToClose
      enableContentPanningGesture={false}
    >
      <Invitation onAccept={accept} />
    </Sheet>
  );
}

/** Once a run, and never before the run was counted, which start-up does before any page shows. */
function useAskOnFirstHome() {
  const dispatch = useAppDispatch();
  const isHomeOpen = useAppSelector(selectCurrentPathname) === '/home';
  const hasAsked = useRef(false);
  useEffect(() => {
    // The ref keeps its value between renders, so leaving `/home` and coming back finds it true
    // and asks no second time while the component stays mounted.
    if (!isHomeOpen || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(setShowInterviewPopup(true));
  }, [isHomeOpen, dispatch]);
}

/**
 * An address that can't be opened is passed over silently; a failure of the check or of the
 * opening is logged and goes no further.
 */
async function openIfPossible(address: string) {
  try {
    if (await canOpenLink(address)) await openLink(address);
  } catch (error) {
    console.error('Error opening the interview page:', error);
  }
}

const { mediumEmphasis } = colorTokens.foreground;

/**
 * Kept apart from the sheet and the store: all it needs is `onAccept`, so it can be rendered
 * alone.
 */
export function Invitation({ onAccept }: { onAccept: () => void }) {
  return (
    <Unasked centerX>
      <SparksIcon width={normalizedSizes.size10} height={normalizedSizes.size10} />
      <Text variant="headline2" weight="bold" center numberOfLines={2}>
        {t('userInterviewSheet:title')}
      </Text>
      <View width="80%" style={styles.description}>
        <Text variant="callout" center numberOfLines={2} color={mediumEmphasis}>
          {t('userInterviewSheet:description1')}
        </Text>
        <Text variant="callout" center color={mediumEmphasis}>
          {/* Neither phones nor browsers begin a new line at the line separator that it holds. */}
          {t('userInterviewSheet:description2').replace('\u2028', '\n')}
        </Text>
      </View>
      <Image source={imageAssets.giftCard} style={styles.picture} />
      <View style={styles.rewards}>
        {(['reward1', 'reward2', 'reward3'] as const).map((line) => (
          <Text key={line} variant="footnote2" center color={mediumEmphasis}>
            {t(`userInterviewSheet:${line}`)}
          </Text>
        ))}
      </View>
      <Text variant="caption2" weight="medium" center color={mediumEmphasis} style={styles.footer}>
        {t('userInterviewSheet:footer')}
      </Text>
      <View width="100%">
        <Button title={t('userInterviewSheet:cta')} onPress={onAccept} />
      </View>
    </Unasked>
  );
}

/**
 * The negative margins draw the picture up towards the description and the rewards up over the
 * picture's lower part. The height follows from the width: 300 wide gives about 284 high.
 */
const styles = StyleSheet.create({
  description: { marginTop: normalizedSizes.size4 },
  picture: { width: '100%', aspectRatio: 1.0575762187389033, marginTop: -normalizedSizes.size5 },
  rewards: { marginTop: -normalizedSizes.size12, marginBottom: normalizedSizes.size9 },
  footer: { marginBottom: normalizedSizes.size3 },
});
