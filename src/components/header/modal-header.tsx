import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { View } from '../view/view';
import { Header } from './header';

/** The title row of a screen that is closed, where others go back. */
export const ModalHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.ruled}>
    <Header
      center={title}
      LeftComponent={
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t('common:close')}
          hitSlop={normalizedSizes.size3}
          style={styles.close}
          onPress={onClose}
        >
          <CloseIcon
            width={normalizedSizes.size4}
            height={normalizedSizes.size4}
            color={colorTokens.componentColors.formElements.search.fg3}
          />
        </TouchableOpacity>
      }
    />
  </View>
);

const styles = StyleSheet.create({
  ruled: {
    paddingBottom: normalizedSizes.size2,
    borderBottomWidth: 0.5,
    borderBottomColor: colorTokens.borders.default,
  },
  // As high as the chevron of other headers, so that the title stands where theirs does.
  close: { height: normalize(24), justifyContent: 'center' },
});
