import type { ASTNode } from '@ronradtke/react-native-markdown-display';

/** A document up to its nth letter. Whatever has not begun by then takes no room. */
export function beginningOf(nodes: ASTNode[], letters: number): ASTNode[] {
  let left = Math.round(letters);
  const cut = (siblings: ASTNode[]) => {
    const begun: ASTNode[] = [];
    for (const node of siblings) {
      if (left <= 0) break;
      const content = node.content.slice(0, left);
      left -= content.length;
      begun.push({ ...node, content, children: cut(node.children) });
    }
    return begun;
  };
  return cut(nodes);
}
