import type { Call, Reply } from '../http';
import type { World } from '../world';
export function answerApi(_call: Call, _path: string, _world: World): Reply {
  return { status: 404 };
}
