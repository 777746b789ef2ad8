import type { App } from '../collector/client';
import type { PayloadUnion } from '../collector/payload-union';
import { zSiblingPayloadA, zSiblingPayloadC, zSiblingPayloadL, zSiblingPayloadM } from './sibling-a';
import { zSiblingPayloadB } from './sibling-b';
import { zSiblingPayloadD } from './sibling-d';
import { zSiblingPayloadE } from './sibling-e';
import { zSiblingPayloadF } from './sibling-f';
import { zSiblingPayloadG } from './sibling-g';
import { zSiblingPayloadH } from './sibling-h';
import { zSiblingPayloadI } from './sibling-i';
import { zSiblingPayloadJ } from './sibling-j';
import { zSiblingPayloadK } from './sibling-k';
import { zSiblingPayloadN } from './sibling-n';
import { zSiblingPayloadO } from './sibling-o';

/** What the maker's other applications may tell the collector. */
export const siblingPayloads: Partial<Record<App, PayloadUnion>> = {
  SIBLING_A: zSiblingPayloadA,
  SIBLING_A_DEV: zSiblingPayloadA,
  SIBLING_B: zSiblingPayloadB,
  SIBLING_B_DEV: zSiblingPayloadB,
  SIBLING_C: zSiblingPayloadC,
  SIBLING_C_DEV: zSiblingPayloadC,
  SIBLING_D: zSiblingPayloadD,
  SIBLING_D_DEV: zSiblingPayloadD,
  SIBLING_E: zSiblingPayloadE,
  SIBLING_E_DEV: zSiblingPayloadE,
  SIBLING_F: zSiblingPayloadF,
  SIBLING_F_DEV: zSiblingPayloadF,
  SIBLING_G: zSiblingPayloadG,
  SIBLING_G_DEV: zSiblingPayloadG,
  SIBLING_H: zSiblingPayloadH,
  SIBLING_H_DEV: zSiblingPayloadH,
  SIBLING_I: zSiblingPayloadI,
  SIBLING_I_DEV: zSiblingPayloadI,
  SIBLING_J: zSiblingPayloadJ,
  SIBLING_J_DEV: zSiblingPayloadJ,
  SIBLING_K: zSiblingPayloadK,
  SIBLING_K_DEV: zSiblingPayloadK,
  SIBLING_L: zSiblingPayloadL,
  SIBLING_L_DEV: zSiblingPayloadL,
  SIBLING_M: zSiblingPayloadM,
  SIBLING_M_DEV: zSiblingPayloadM,
  SIBLING_N: zSiblingPayloadN,
  SIBLING_N_DEV: zSiblingPayloadN,
  SIBLING_O: zSiblingPayloadO,
  SIBLING_O_DEV: zSiblingPayloadO,
};
