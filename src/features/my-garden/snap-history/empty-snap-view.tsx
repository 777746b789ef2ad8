import { EmptyView } from '@/components';
import { t } from '@/core/translations';
import { SearchIcon } from '@/design-system/icons/search-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/** Invites to identify the first plant. */
export const EmptySnapView = ({ onIdentifyPress }: { onIdentifyPress: () => void }) => (
  <EmptyView
    picture={<SearchIcon width={normalizedSizes.size13} height={normalizedSizes.size13} />}
    title={t('myGarden:snapHistory.noSnap.title')}
    description={t('myGarden:snapHistory.noSnap.subtitle')}
    action={t('myGarden:snapHistory.noSnap.buttonTitle')}
    actionWidth={normalize(250)}
    onPress={onIdentifyPress}
  />
);
