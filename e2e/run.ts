import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Runs every browser test. They are listed here, as neither Node 20 nor every shell expands a pattern. */
const files = readdirSync(__dirname).filter((name) => name.endsWith('.test.ts'));
const { status } = spawnSync(
  process.execPath,
  ['--import', 'tsx', '--test', '--test-concurrency=4', ...files.map((name) => join(__dirname, name))],
  { stdio: 'inherit' },
);
process.exitCode = status ?? 1;
