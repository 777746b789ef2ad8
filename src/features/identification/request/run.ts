import type { EventParams } from '@/analytics/log-event';
import type { CustomQueryError } from '@/core/query-errors';
import type { IdentificationType } from '../constants';
import type { IdentificationAnswer } from '../schemas';
import type { CapturedImage, CaptureSource } from '../slice';

export type IdentificationRequest = {
  images: CapturedImage[];
  type: IdentificationType;
  /** The remote setting `apiType`: which service recognises plants. */
  identityProvider: number;
};

/** One identification under way, with what was known when it began. */
export type Run = IdentificationRequest & {
  isQuickIdentify: boolean;
  captureSource: CaptureSource | null;
  userId: string | null;
  /** What every event of this identification tells. */
  described: EventParams;
  /** What the events of its end and of its upload tell besides. */
  requestId: string;
  startedAt: number;
};

export type Outcome = { data: IdentificationAnswer } | { error: CustomQueryError };

export const latency = ({ startedAt }: Run) => Date.now() - startedAt;
