/*
 * Compares the whole body of an exported chat with the expected HTML, using the real Markdown
 * parser: the user's tags and photo address are escaped, the answer's bold is rendered, and its
 * picture is left out.
 */
import { messageParser } from '@/components/markdown/parsers';
import { convertChatToHTML } from './convert-chat-to-html';

it('writes what people typed as text, and answers as Markdown without pictures', () => {
  const html = convertChatToHTML(
    [
      {
        role: 'user',
        date: '2025-03-05T13:07:09.123Z',
        content: [
          { type: 'text', text: '<b>Fish & chips</b>' },
          { type: 'image', url: 'https://files.test/a?b="&c' },
        ],
      },
      {
        role: 'assistant',
        date: '2025-03-05T13:07:10Z',
        content: [{ type: 'text', text: '**No** <i>way</i> ![x](https://a.org/b.png)' }],
      },
    ],
    "Ada's chat",
    messageParser,
  );
  // Head and styles are cut off and line breaks dropped, so none of them takes part in the
  // comparison.
  const body = html.slice(html.indexOf('<body>')).replace(/\n/g, '');
  // 13:07 UTC is expected as 02:07 PM, so dates must be formatted one hour ahead of UTC.
  const time = (seconds: string) => `<p class="timestamp">March 5, 2025 at 02:07:${seconds} PM</p></div>`;
  expect(body).toBe(
    `<body><h2>Ada&#39;s chat</h2><div class="message user"><p>&lt;b&gt;Fish &amp; chips&lt;/b&gt;</p>${time('09')}` +
      `<div class="message user"><img class="image" src="https://files.test/a?b=&quot;&amp;c" alt="Chat Image">${time('09')}` +
      `<div class="message assistant"><p><strong>No</strong> &lt;i&gt;way&lt;/i&gt; </p>${time('10')}</body></html>`,
  );
});
