const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const INDEX = '@/components';
const source = join(__dirname, '../src');

/**
 * Screens name shared components through their index. Built that way, each would bring the whole library along, so
 * this turns such an import into imports of the files that define the names.
 */
module.exports = ({ types }) => {
  let fileOf;
  return {
    visitor: {
      ImportDeclaration(path) {
        const { node } = path;
        if (node.source.value !== INDEX || node.importKind === 'type') return;
        fileOf ??= readMembers(join(source, 'components/index.ts'));
        if (!node.specifiers.every(({ imported }) => imported && fileOf.has(imported.name))) return;
        path.replaceWithMultiple(
          node.specifiers.map((specifier) =>
            types.importDeclaration([specifier], types.stringLiteral(fileOf.get(specifier.imported.name))),
          ),
        );
      },
    },
  };
};

function readMembers(file, members = new Map()) {
  const text = readFileSync(file, 'utf8');
  for (const [, member] of text.matchAll(/^export \* from '(.+)'/gm)) {
    const path = member.startsWith('@/') ? join(source, member.slice(2)) : resolve(dirname(file), member);
    readMembers(['.tsx', '.ts'].map((end) => path + end).find(existsSync), members);
  }
  const address = `@/${file.slice(source.length + 1).replace(/\.tsx?$/, '')}`;
  for (const [, name] of text.matchAll(/^export (?:function|const|class|type|interface) (\w+)/gm)) {
    members.set(name, address);
  }
  return members;
}
