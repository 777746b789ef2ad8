import { type ComponentProps, useEffect, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Spinner, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { isPasteButtonAvailable, PasteButton } from '@/platform/clipboard';
import { PubSubService } from '../pub-sub';
import { CopyClipboardIcon } from './copy-clipboard-icon';

const { black, white } = colorTokens.base;
const log = (step: string, params = {}) => logEvent(`clipboard_${step}`, params, 'all');

/** Hands over what the clipboard holds: through the system's paste control, or by leave to read it. */
export function ClipboardPermissionButton() {
  const [isDisabled, setIsDisabled] = useState(false);
  useEffect(() => log(isPasteButtonAvailable ? 'expo_paste_button_mounted' : 'fallback_button_mounted'), []);

  const answer = (content: string | null) => {
    setIsDisabled(true);
    PubSubService.publish({ topic: 'w2a-clipboard-ready', payload: { content, isPasteButtonAvailable } });
  };

  const paste: ComponentProps<typeof PasteButton>['onPaste'] = ({ type, text }) => {
    log('expo_paste_button_pressed', { type });
    if (type !== 'text') {
      answer(null);
      log('expo_paste_button_pressed_data_type_error', { type });
      return;
    }
    log('expo_paste_button_pressed_data_type_ok');
    answer(text);
    log('expo_paste_button_pressed_data_type_parse_ok');
  };

  const allowReading = () => {
    log('fallback_button_pressed');
    answer(null);
  };

  if (isPasteButtonAvailable && !isDisabled) {
    return (
      <PasteButton backgroundColor={black} foregroundColor={white} style={pasteButton} onPaste={paste} />
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('common:continue')}
      aria-busy={isDisabled}
      disabled={isDisabled}
      onPress={allowReading}
    >
      <View center height={normalizedSizes.size14} radius={normalizedSizes.size4_5} color={black}>
        {isDisabled ? <Spinner color={white} /> : <CopyClipboardIcon />}
      </View>
    </TouchableOpacity>
  );
}

const pasteButton = { height: normalizedSizes.size14, borderRadius: normalizedSizes.size4 };
