import Renderer, { hasParents, MarkdownIt, type RenderRules } from '@ronradtke/react-native-markdown-display';
import { StyleSheet } from 'react-native';
import { colorTokens, fontFace, fonts, normalizedSizes } from '@/design-system/tokens';
import { openLink } from '@/platform/links';
import { Text } from '../text/text';
import { View } from '../view/view';

const markdownIt = MarkdownIt({ typographer: true, html: false });
// An article may lead to a page or to a mail, never to a file or into another application.
markdownIt.validateLink = (address: string) => /^(https?|mailto):/i.test(address.trim());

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
  heading2: ({ key }, children) => (
    <Text key={key} role="heading" weight="bold">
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

const face = { fontFamily: fontFace() };

// The renderer's own elements keep their sizes, but are written like everything else.
const styles = StyleSheet.create({
  heading1: face,
  heading2: { fontSize: fonts.body2.fontSize },
  heading3: face,
  heading4: face,
  heading5: face,
  heading6: face,
  table: face,
  strong: { fontFamily: fontFace('bold'), fontWeight: 'normal' },
});

export default function MarkdownRenderer({ children }: { children: string }) {
  return (
    <Renderer markdownit={markdownIt} rules={rules} style={styles} onLinkPress={followLink}>
      {children}
    </Renderer>
  );
}

function followLink(address: string) {
  openLink(address).catch(() => {});
  return false; // the renderer has nothing left to do
}
