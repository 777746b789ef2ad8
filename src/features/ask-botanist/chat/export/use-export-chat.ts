/*
 * Exports a stored chat: its messages are read, their photo paths exchanged for addresses, and the
 * result is turned into HTML, printed to a file and shared. Each step waits for the one before,
 * and a failure in any of them ends the export with a logged error and an alert. The hook itself
 * keeps only the loading flag, which is lowered after success and failure alike.
 */
import { useState } from 'react';
import { loadMarkdown } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { auth } from '@/platform/identity';
import { printToFile } from '@/platform/print';
import { shareFile } from '@/platform/share';
import { placeOfChat, threadPath } from '../../chat-records';
import { readMessages } from '../../endpoints';
import type { ChatMessage } from '../../schemas';
import { fetchPhotoAddress } from '../photo-addresses';
import { convertChatToHTML } from './convert-chat-to-html';

/** Hands the stored thread to the system's share sheet, as a PDF. */
export function useExportChat({ chatId }: { chatId: string }) {
  const [isLoading, setIsLoading] = useState(false);

  const handleExportChat = async () => {
    setIsLoading(true);
    try {
      await exportChat(chatId);
    } catch (error) {
      console.error('The chat could not be exported', error);
      showAlert(t('askBotanist:exportError:title'), t('askBotanist:exportError:description'), [
        { text: t('common:tryAgainLater') },
      ]);
    } finally {
      setIsLoading(false);
    }
  };

  return { handleExportChat, isLoading };
}

async function exportChat(chatId: string) {
  const place = placeOfChat(chatId, auth.currentUser?.uid);
  // Without a place there are no rows, so a missing user ends in the same error as an empty chat.
  const rows = place ? await readMessages(threadPath(place)) : [];
  // Promise.all keeps the order of the rows, and a single address that cannot be fetched fails the
  // whole export.
  const messages = await Promise.all(rows.map(({ value }) => withPhotoAddresses(value)));
  const [first] = messages;
  if (!first) throw new Error('Nothing has been said yet');

  const begun = dayjs(first.date).format('DD MMM YYYY HH:mm');
  const title = `${t('askBotanist:aiChatHeaderTitle')} ${t('askBotanist:chatExport')} (${begun})`;
  // Out of the renderer's own bundle: imported here as well, the parser would move into what every start fetches.
  const { messageParser } = await loadMarkdown();
  const file = await printToFile(convertChatToHTML(messages, title, messageParser));
  await shareFile(file, { mimeType: 'application/pdf', UTI: '.pdf' });
}

async function withPhotoAddresses(message: ChatMessage): Promise<ChatMessage> {
  // Only the copy gets the address; the message that was read keeps its stored path.
  const content = message.content.map(async (item) =>
    item.type === 'image' ? { ...item, url: await fetchPhotoAddress(item.url) } : item,
  );
  return { ...message, content: await Promise.all(content) };
}
