import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/core/translations';

/** Turns while something is on its way, and says so to screen readers. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label={t('common:loading')} {...props} />
);
