const INDEX = '@/components';

/**
 * Screens name shared components through their index. Built that way, each would bring the whole library along, so
 * this asks for every component by its name alone. Where the name's file lies is found out when the import is
 * resolved (shared-components.js): what is compiled here is cached, and must not go stale when a file moves.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { node } = path;
      if (node.source.value !== INDEX || node.importKind === 'type') return;
      if (!node.specifiers.every((specifier) => types.isImportSpecifier(specifier))) refuse(path);
      path.replaceWithMultiple(
        node.specifiers
          .filter(({ importKind }) => importKind !== 'type')
          .map((specifier) =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`shared-components/${specifier.imported.name}`),
            ),
          ),
      );
    },
    // Neither says what it is for here, so the whole library would come along, unnoticed.
    'ExportNamedDeclaration|ExportAllDeclaration'(path) {
      const { node } = path;
      if (node.source?.value === INDEX && node.exportKind !== 'type') refuse(path);
    },
  },
});

function refuse(path) {
  throw path.buildCodeFrameError(
    `Import shared components by name, as in "import { Text } from '${INDEX}'", and pass none of them on.`,
  );
}
