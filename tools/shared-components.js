const { existsSync, readFileSync, statSync } = require('node:fs');
const { join } = require('node:path');

const index = join(__dirname, '../src/components/index.ts');
const endings = ['.tsx', '.ts'];

let pathOf = new Map();
let readAt = 0;

/** Where the component lies that "shared-components/<name>" asks for; undefined for any other import. */
exports.findSharedComponent = (request) => {
  const [, name] = /^shared-components\/(\w+)$/.exec(request) ?? [];
  if (!name) return undefined;
  const changedAt = statSync(index).mtimeMs;
  // A build that watches its files outlives the move of one.
  if (changedAt !== readAt || !findFile(pathOf.get(name) ?? '')) {
    pathOf = readMembers(index, new Map());
    readAt = changedAt;
  }
  const path = pathOf.get(name);
  if (!path) throw new Error(`src/components/index.ts does not lead to "${name}".`);
  return path;
};

const findFile = (path) => endings.map((ending) => path + ending).find(existsSync);

function readMembers(file, members) {
  const text = readFileSync(file, 'utf8');
  for (const [, member] of text.matchAll(/^export \* from '(.+)'/gm)) {
    readMembers(findFile(join(file, '..', member)), members);
  }
  // Without its ending, so that a platform's own twin of the file is still found.
  const path = file.replace(/\.tsx?$/, '');
  for (const [, name] of text.matchAll(/^export (?:async )?(?:function|const|class) (\w+)/gm)) {
    members.set(name, path);
  }
  return members;
}
