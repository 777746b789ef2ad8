/*
 * Turns a chat into one HTML page, styles included, ready for printing. Each content item becomes
 * a block of its own, written according to its type and its sender, and the blocks are joined in
 * the order in which the messages came. Nothing is fetched here: photos must already carry
 * addresses that can be loaded, and the caller passes in the Markdown parser.
 */
import { dayjs } from '@/core/dates';
import { escapeHTML } from '@/core/escape-html';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { type ChatContentItem, type ChatMessage, MessageSender } from '../../schemas';

type MarkdownParser = { render: (text: string) => string };

/** The thread as a document to print: messages oldest first, their photos with addresses to load them from. */
export function convertChatToHTML(messages: ChatMessage[], title: string, parser: MarkdownParser) {
  // A message with a text and a photo gives two blocks, both with the message's date; one without
  // content gives none.
  const blocks = messages.flatMap(({ role, content, date }) =>
    content.map(
      (item) => `<div class="message ${role}">
${toHTML(item, role, parser)}
<p class="timestamp">${dayjs(date).format('MMMM D, YYYY [at] hh:mm:ss A')}</p>
</div>`,
    ),
  );
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Chat Export</title>
<style>${styles}</style>
</head>
<body>
<h2>${escapeHTML(title)}</h2>
${blocks.join('\n')}
</body>
</html>`;
}

function toHTML(item: ChatContentItem, role: MessageSender, parser: MarkdownParser) {
  // An address may hold quotes or ampersands, and an unescaped quote would end the attribute
  // early.
  if (item.type === 'image') return `<img class="image" src="${escapeHTML(item.url)}" alt="Chat Image">`;
  // Only the botanist writes Markdown. The parser escapes what it finds.
  return role === MessageSender.ASSISTANT ? parser.render(item.text) : `<p>${escapeHTML(item.text)}</p>`;
}

/**
 * Sizes follow the device's screen: at a width of 400, a bubble is at most 320px wide, and a photo
 * at most 300px wide and 225px high, cropped to fill.
 */
const styles = `
* { -webkit-print-color-adjust: exact; print-color-adjust: exact; }
body { max-width: 600px; margin: 0 auto; padding: 20px; background: #f9f9f9; font-family: Arial, sans-serif; }
.message { width: fit-content; max-width: ${0.8 * SCREEN_WIDTH}px; margin-bottom: 15px; padding: 10px; border-radius: 8px; box-sizing: border-box; break-inside: avoid; overflow-wrap: anywhere; }
.message :is(h1, h2, h3) { margin-bottom: 0; font-size: 18px; }
.message pre { white-space: pre-wrap; }
.message > :first-child { margin-top: 0; }
.user { margin-left: auto; background: #007bff; color: white; }
.assistant { background: #e0e0e0; }
.timestamp { margin: 5px 0 0; font-size: 12px; text-align: right; color: #666; }
.user .timestamp { color: white; }
.image { display: block; max-width: ${0.75 * SCREEN_WIDTH}px; height: ${0.5625 * SCREEN_WIDTH}px; margin-top: 10px; border-radius: 5px; object-fit: cover; }
`;
