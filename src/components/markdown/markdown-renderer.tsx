import Renderer, {
  type ASTNode,
  hasParents,
  parser as parse,
  type RenderRules,
} from '@ronradtke/react-native-markdown-display';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { colorTokens, fontFace, fonts, normalizedSizes } from '@/design-system/tokens';
import { openLink } from '@/platform/links';
import { Text } from '../text/text';
import { View } from '../view/view';
import { beginningOf } from './beginning-of';
import { articleParser, messageParser } from './parsers';

export { messageParser };

const blocks = new Set([
  'bullet_list',
  'ordered_list',
  'paragraph',
  'blockquote',
  'fence',
  'code_block',
  'image',
]);

const rules: RenderRules = {
  // By `getUniqueID` the library's frame has another key every time: all would be built anew at every letter written.
  body: (_node, children, _parents, styles) => (
    <View key="body" style={styles._VIEW_SAFE_body}>
      {children}
    </View>
  ),

  heading2: ({ key }, children) => (
    <Text key={key} role="heading" weight="bold">
      {children}
    </Text>
  ),

  // The library's own link is a `Pressable`: a box within the text, which a phone does not break into lines.
  link: ({ key, attributes }, children, _parents, styles) => (
    <Text key={key} role="link" style={styles.link} onPress={() => followLink(attributes.href!)}>
      {children}
    </Text>
  ),

  paragraph: ({ key, children: nodes }, children, _parents, styles) =>
    // A picture within a text has no size of its own.
    nodes.some(({ type }) => type === 'image' || type === 'blocklink') ? (
      <View key={key} style={styles._VIEW_SAFE_paragraph}>
        {children}
      </View>
    ) : (
      <Text
        key={key}
        variant="footnote"
        color={colorTokens.foreground.mediumEmphasis}
        style={styles._VIEW_SAFE_paragraph}
      >
        {children}
      </Text>
    ),

  list_item: ({ key, index, markup, children: nodes }, children, parents, styles) => {
    const content = children.map((child, place) =>
      blocks.has(nodes[place]!.type) ? (
        child
      ) : (
        <Text key={nodes[place]!.key} variant="footnote">
          {child}
        </Text>
      ),
    );
    if (hasParents(parents, 'bullet_list')) {
      return (
        <View key={key} style={styles._VIEW_SAFE_list_item}>
          <Text accessible={false} aria-hidden style={styles.bullet_list_icon}>
            •
          </Text>
          <View style={styles._VIEW_SAFE_bullet_list_content}>{content}</View>
        </View>
      );
    }
    const list = parents.find(({ type }) => type === 'ordered_list');
    if (!list) return null;
    return (
      <View key={key} my={normalizedSizes.size1} style={styles._VIEW_SAFE_list_item}>
        <Text variant="footnote" weight="semibold" style={styles.ordered_list_icon}>
          {Number(list.attributes.start ?? 1) + index}
          {markup}
        </Text>
        <View style={styles._VIEW_SAFE_ordered_list_content}>{content}</View>
      </View>
    );
  },
};

const messageRules: RenderRules = {
  ...rules,
  image: () => null,
  fence: (node, _children, _parents, styles) => (
    <Text key={node.key} style={styles.code_block}>
      {node.content.trimEnd()}
    </Text>
  ),
};
for (const level of [1, 2, 3, 4, 5, 6]) {
  messageRules[`heading${level}`] = ({ key, index }, children) => (
    <Text key={key} role="heading" style={index > 0 && { marginTop: normalizedSizes.size2 }}>
      {children}
    </Text>
  );
}

const face = fontFace();
const line = colorTokens.borders.default;

const articleList = {
  gap: normalizedSizes.size1,
  marginTop: normalizedSizes.size1_5,
  marginBottom: normalizedSizes.size3,
};
// The library's own elements keep their sizes, but are written like everything else.
const styles = StyleSheet.create({
  heading1: face,
  heading2: { fontSize: fonts.body2.fontSize },
  heading3: face,
  heading4: face,
  heading5: face,
  heading6: face,
  table: { ...face, borderWidth: 0 },
  tr: { borderColor: line },
  th: fontFace('semibold'),
  hr: { backgroundColor: line },
  strong: { fontWeight: 'normal', ...fontFace('bold') },
});

const { fontSize } = fonts.callout;
const messageText = {
  ...face,
  fontSize,
  lineHeight: fontSize * 1.4,
  color: colorTokens.foreground.highEmphasis,
};
const messageHeading = { ...messageText, ...fontFace('bold') };
const largeHeading = (size: number) => ({ ...messageHeading, fontSize: size, lineHeight: size * 1.25 });
const smallText = { fontSize: fonts.footnote2.fontSize, lineHeight: fonts.footnote2.fontSize * 1.4 };
const cell = { ...smallText, paddingHorizontal: 0, paddingRight: normalizedSizes.size2 };
const besideItem = { ...messageText, marginLeft: 0, marginRight: normalizedSizes.size2 };

const kinds = {
  article: {
    markdownit: articleParser,
    rules,
    style: StyleSheet.create({ ...styles, bullet_list: articleList, ordered_list: articleList }),
  },
  message: {
    markdownit: messageParser,
    rules: messageRules,
    style: StyleSheet.create({
      ...styles,
      body: { ...messageText, gap: normalizedSizes.size2 },
      heading1: largeHeading(fonts.body.fontSize),
      heading2: largeHeading(fonts.body2.fontSize),
      heading3: messageHeading,
      heading4: messageHeading,
      heading5: messageHeading,
      heading6: messageHeading,
      paragraph: { marginTop: 0, marginBottom: 0 },
      bullet_list: { gap: normalizedSizes.size1_5 },
      blockquote: { marginLeft: 0, paddingHorizontal: normalizedSizes.size3, backgroundColor: 'transparent' },
      code_inline: { padding: 0, borderWidth: 0, backgroundColor: line },
      code_block: { ...messageText, ...smallText, borderWidth: 0, backgroundColor: line },
      th: { ...cell, ...fontFace('semibold') },
      td: cell,
      bullet_list_icon: besideItem,
      ordered_list_icon: besideItem,
    }),
  },
};

export type MarkdownProps = {
  children: string;
  /** A message is written larger and closer than an article, has no pictures, and leads to pages only. */
  kind?: keyof typeof kinds;
  /** Shows no more than so many letters, for a text that is being written. */
  length?: number;
};

export default function MarkdownRenderer({ children, kind = 'article', length }: MarkdownProps) {
  const { markdownit, rules, style } = kinds[kind];
  const nodes = useMemo(() => toNodes(children, kind), [children, kind]);
  return (
    <Renderer markdownit={markdownit} rules={rules} style={style} onLinkPress={followLink}>
      {length === undefined ? nodes : beginningOf(nodes, length)}
    </Renderer>
  );
}

function toNodes(text: string, kind: keyof typeof kinds) {
  let nodes: ASTNode[] = [];
  parse(
    text,
    (parsed) => {
      nodes = parsed;
      return null;
    },
    kinds[kind].markdownit,
  );
  return nodes;
}

function followLink(address: string) {
  openLink(address).catch(() => {});
  return false; // the renderer has nothing left to do
}
