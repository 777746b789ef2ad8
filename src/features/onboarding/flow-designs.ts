import { GetStartedV1 } from './designs/get-started-v1';
import { GetStartedV2 } from './designs/get-started-v2';
import { GetStartedV3 } from './designs/get-started-v3';
import { GetStartedV4 } from './designs/get-started-v4';
import { GetStartedV5 } from './designs/get-started-v5';
import { NotificationV1 } from './designs/notification-v1';
import { NotificationV2 } from './designs/notification-v2';
import { Step1V2 } from './designs/step1-v2';
import { Step1V1, Step2V1, Step3V1 } from './designs/steps-v1';
import { Step1V3, Step2V2, Step3V3 } from './designs/video-steps';
import { useActiveFlow } from './use-onboarding-steps';

const v1 = {
  GetStarted: GetStartedV1,
  Step1: Step1V1,
  Step2: Step2V1,
  Step3: Step3V1,
  Notification: NotificationV1,
};

/** What each flow shows. A design's number counts the designs of its own screen, not the flows. */
const flowDesigns = {
  v1,
  v2: { ...v1, GetStarted: GetStartedV2, Step1: Step1V2 },
  v3: { ...v1, GetStarted: GetStartedV3 },
  v4: { ...v1, GetStarted: GetStartedV4, Step1: Step1V3, Step2: Step2V2, Step3: Step3V3 },
  v5: { ...v1, GetStarted: GetStartedV5, Notification: NotificationV2 },
};

export const useFlowDesigns = () => flowDesigns[useActiveFlow()];
