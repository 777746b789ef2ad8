/** Moments at which a satisfied user may be asked for a review. Nobody is asked yet. */
export const triggerUserReviewMechanismFlow = async (): Promise<boolean> => false;
export const triggerIdentificationReviewFlow = async (): Promise<boolean> => false;
export const triggerAddToGardenReviewFlow = async (): Promise<boolean> => false;
export const triggerSaveShareReviewFlow = (): boolean => false;
