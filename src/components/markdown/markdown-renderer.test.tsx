import { fireEvent, render, screen } from '@testing-library/react-native';
import { phone, resetPhone } from '@/platform/testing/phone';
import MarkdownRenderer from './markdown-renderer';

const textOf = (markdown: string, props = {}) => {
  const read = (node: unknown): string => {
    if (typeof node === 'string') return node;
    if (Array.isArray(node)) return node.map(read).join('');
    return read((node as { children?: unknown } | null)?.children ?? []);
  };
  return read(render(<MarkdownRenderer {...props}>{markdown}</MarkdownRenderer>).toJSON());
};

test.each([
  { title: 'a list that starts at 3', markdown: '3. a\n4. b\n5. c', text: '3.a4.b5.c' },
  { title: 'parentheses', markdown: '1) a\n2) b', text: '1)a2)b' },
  { title: 'numbers within bullets', markdown: '- a\n  1. b', text: '•a•b' },
  { title: 'letters in parentheses', markdown: '(a) "b" (c)', text: '(a) “b” (c)' },
  { title: 'raw HTML, shown as written', markdown: '<b>a</b>', text: '<b>a</b>' },
])('$title', ({ markdown, text }) => {
  expect(textOf(markdown)).toBe(text);
});

test('follows links to pages and mails, no others', () => {
  resetPhone();
  const links =
    '[page](https://a.org) [mail](mailto:a@b.org) [file](file:///etc) [app](tel:1) [code](javascript:alert)';
  render(<MarkdownRenderer>{links}</MarkdownRenderer>);
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(phone.openedLinks).toEqual(['https://a.org', 'mailto:a@b.org']);
});

test('a message has no pictures, leads to pages only, and can be shown as far as it is written', () => {
  const message =
    'Give it **water**.\n\n- [page](https://a.org) ![x](https://a.org/b.png)\n- [mail](mailto:a@b.org)';
  const lengths = [10, 13, 100].map((length) => textOf(message, { kind: 'message', length }));
  expect(lengths).toEqual(['Give it wa', 'Give it water', 'Give it water.•page •[mail](mailto:a@b.org)']);
});
