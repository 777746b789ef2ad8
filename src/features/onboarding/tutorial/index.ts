export { TutorialOverlay } from './tutorial-overlay';
export { TutorialStep1 } from './tutorial-step1';
export { TutorialStep2 } from './tutorial-step2';
