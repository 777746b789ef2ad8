/*
 * Shows the heading of the inbox and below it the chats stored under the signed-in user's path.
 * The user id from the store picks the path, the query reads and watches it, and the result
 * decides between skeleton, empty notice and list.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectAuthTokenUserId } from '@/core/identity/auth-slice';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { inboxPath } from '../chat-records';
import { useGetInboxQuery } from '../endpoints';
import { EmptyInbox } from './empty-inbox';
import { InboxItem } from './inbox-item';
import { InboxSkeleton } from './inbox-skeleton';

/** The chats of whoever is signed in, the latest first. */
export function MyInboxPanel() {
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <View px={normalizedSizesWidth.size5} py={normalizedSizes.size3} style={styles.header}>
        <Text variant="body" weight="bold" role="heading">
          {t('askBotanist:inbox:title')}
        </Text>
      </View>
      <Inbox />
    </View>
  );
}

function Inbox() {
  const { bottom } = useSafeAreaInsets();
  // Without an id the query is skipped, so the skeleton stays.
  const owner = useAppSelector(selectAuthTokenUserId);
  // Not `data`, which stays the former user's until the next one's has come.
  const { currentData: chats } = useGetInboxQuery(owner ? inboxPath(owner) : skipToken);

  // Undefined means no answer yet, an empty array means no chats. Null means that the database did
  // not answer in time: it passes both checks and gives a list without rows, not the claim that
  // there are no chats.
  if (chats === undefined) return <InboxSkeleton />;
  if (chats?.length === 0) return <EmptyInbox />;
  // Sorts a copy, since sorting works in place and the cached array must stay as it is. Dates are
  // compared as text.
  const latestFirst = [...(chats ?? [])].sort((a, b) => (a.value.date < b.value.date ? 1 : -1));
  return (
    <FlatList
      data={latestFirst}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key, value } }) => <InboxItem chatId={key} content={value} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: colorTokens.borders.default },
});
