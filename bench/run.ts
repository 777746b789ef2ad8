import { readdirSync } from 'node:fs';
import { join } from 'node:path';

type Bench = { name: string; run: () => Promise<Record<string, number | string>> };

async function main() {
  for (const file of readdirSync(__dirname).sort()) {
    if (!file.endsWith('.bench.ts')) continue;
    const { default: bench } = require(join(__dirname, file)) as { default: Bench };
    console.log(`\n${bench.name}`);
    console.table(await bench.run());
  }
  process.exit(0);
}

main();
