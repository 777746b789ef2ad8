import { runExpo } from '../services/expo';

/** Lists the addresses of all screens for the compiler, which then finds a misspelt one. */
runExpo(['customize', 'tsconfig.json']).on('exit', (code) => {
  process.exitCode = code ?? 1;
});
