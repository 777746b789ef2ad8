import { MarkdownIt } from '@ronradtke/react-native-markdown-display';

const makeParser = (allowedLinks: RegExp) => {
  const parser = MarkdownIt({ typographer: true, html: false });
  // This rule would write the third of "(a), (b), (c)" as ©. The quotes stay curly.
  parser.disable('replacements');
  parser.validateLink = (address: string) => allowedLinks.test(address.trim());
  return parser;
};

/** An article may lead to a page or to a mail, never to a file or into another application. */
export const articleParser = makeParser(/^(https?|mailto):/i);

/** A message may come from anywhere: its links lead to pages only, and its pictures, which would tell who reads, stay out. */
export const messageParser = makeParser(/^https?:/i);
messageParser.renderer.rules.image = () => '';
