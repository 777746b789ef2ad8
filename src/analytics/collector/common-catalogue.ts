/*
 * Describes the shared events one by one, each as an exported schema that ties an event name to
 * its parameters, and joins them at the end into one union that can check any of them. The kinds
 * of field and the groups of page and campaign parameters come from the schema module, so a change
 * there reaches every event that uses them. A new event needs two steps here: its own schema and
 * an entry in the union's list.
 */
import { z } from 'zod';
import { CommonEventsEnum } from '../common-events';
import {
  anything,
  booleanOrText,
  eventSchema,
  integer,
  number,
  pageParams,
  payloadUnion,
  text,
  textOrInteger,
  utmParams,
} from './schema';

/** Events that every application of the collector shares. */
export const btnGetStartedSchema = eventSchema(CommonEventsEnum.BTN_GET_STARTED, {
  ...pageParams,
  source: textOrInteger,
  info: textOrInteger,
  info2: textOrInteger,
});
/**
 * The cancel and continue buttons name the same single parameter and differ only in the event, so
 * the popup is told by `popupType` and the choice by the event name.
 */
export const btnCancelSchema = eventSchema(CommonEventsEnum.BTN_CANCEL, { popupType: text });
export const btnContinueSchema = eventSchema(CommonEventsEnum.BTN_CONTINUE, { popupType: text });
/**
 * `user_data` is declared as `anything` for the sign-in buttons, so this catalogue sets down no
 * shape for it.
 */
export const btnLoginContinueAppleSchema = eventSchema(CommonEventsEnum.BTN_LOGIN_CONTINUE_APPLE, {
  user_data: anything,
});
/**
 * The e-mail button names two parameters more than its Apple and Google counterparts. Both are
 * text, so a numeric `source` belongs to none of the three.
 */
export const btnLoginContinueEmailSchema = eventSchema(CommonEventsEnum.BTN_LOGIN_CONTINUE_EMAIL, {
  user_data: anything,
  source: text,
  actionButtonName: text,
});
export const btnLoginContinueGoogleSchema = eventSchema(CommonEventsEnum.BTN_LOGIN_CONTINUE_GOOGLE, {
  user_data: anything,
});
export const btnLoginSchema = eventSchema(CommonEventsEnum.BTN_LOGIN, { user_data: anything });

/**
 * One object serves the eight onboarding buttons, so an edit here changes them together. `info2`
 * is text only, whereas `btnGetStartedSchema` also takes an integer there.
 */
const btnOnboardingParams = { ...pageParams, source: textOrInteger, info: textOrInteger, info2: text };
/**
 * Each step has an event name of its own and therefore a schema of its own; a ninth step would
 * need a new name, a new schema and a new entry in the list.
 */
export const btnOnboarding1Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_1, btnOnboardingParams);
export const btnOnboarding2Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_2, btnOnboardingParams);
export const btnOnboarding3Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_3, btnOnboardingParams);
export const btnOnboarding4Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_4, btnOnboardingParams);
export const btnOnboarding5Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_5, btnOnboardingParams);
export const btnOnboarding6Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_6, btnOnboardingParams);
export const btnOnboarding7Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_7, btnOnboardingParams);
export const btnOnboarding8Schema = eventSchema(CommonEventsEnum.BTN_ONBOARDING_8, btnOnboardingParams);

export const btnRegisterContinueAppleSchema = eventSchema(CommonEventsEnum.BTN_REGISTER_CONTINUE_APPLE, {
  user_data: anything,
});
/**
 * Unlike the e-mail button for logging in, this one names neither `source` nor `actionButtonName`.
 */
export const btnRegisterContinueEmailSchema = eventSchema(CommonEventsEnum.BTN_REGISTER_CONTINUE_EMAIL, {
  user_data: anything,
});
export const btnRegisterContinueGoogleSchema = eventSchema(CommonEventsEnum.BTN_REGISTER_CONTINUE_GOOGLE, {
  user_data: anything,
});
export const btnRegisterSignUpSchema = eventSchema(CommonEventsEnum.BTN_REGISTER_SIGN_UP, {
  user_data: anything,
});
/**
 * Built directly with `z.object`, so the name is its only field. Zod strips unknown keys from such
 * an object: `user_id` or `event_params` sent along would not be in the parsed result.
 */
export const customFirstVisitSchema = z.object({ eventName: z.literal(CommonEventsEnum.CUSTOM_FIRST_VISIT) });
/**
 * Reduced to its name in the same way as the first visit.
 */
export const customSessionStartSchema = z.object({
  eventName: z.literal(CommonEventsEnum.CUSTOM_SESSION_START),
});
/**
 * `amount` may have a fraction here, as in 2.5, while `splashDoneSchema` asks for an integer.
 */
export const initializationCompleteSchema = eventSchema(CommonEventsEnum.INITIALIZATION_COMPLETE, {
  amount: number,
  source: text,
  info: textOrInteger,
});
/**
 * Names what the get-started button names, except for `info2`.
 */
export const lndGetStartedSchema = eventSchema(CommonEventsEnum.LND_GET_STARTED, {
  ...pageParams,
  source: textOrInteger,
  info: textOrInteger,
});

/**
 * Shared by the eight landing steps in the same way as the buttons' object, but without `info2`.
 * The two objects are separate, so a parameter meant for both has to be added twice.
 */
const lndOnboardingParams = { ...pageParams, source: textOrInteger, info: textOrInteger };
export const lndOnboarding1Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_1, lndOnboardingParams);
export const lndOnboarding2Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_2, lndOnboardingParams);
export const lndOnboarding3Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_3, lndOnboardingParams);
export const lndOnboarding4Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_4, lndOnboardingParams);
export const lndOnboarding5Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_5, lndOnboardingParams);
export const lndOnboarding6Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_6, lndOnboardingParams);
export const lndOnboarding7Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_7, lndOnboardingParams);
export const lndOnboarding8Schema = eventSchema(CommonEventsEnum.LND_ONBOARDING_8, lndOnboardingParams);

export const lndPopupDisplaySchema = eventSchema(CommonEventsEnum.LND_POPUP_DISPLAY, { popupType: text });
/**
 * Text only, whereas `registerSuccessfulSchema` puts no limit on its `source`; the two are not
 * interchangeable.
 */
export const loginSuccessfulSchema = eventSchema(CommonEventsEnum.LOGIN_SUCCESSFUL, { source: text });
/**
 * Without a second argument the event names no parameters of its own.
 */
export const mainPageSeenSchema = eventSchema(CommonEventsEnum.MAINPAGE_SEEN);
export const registerSuccessfulSchema = eventSchema(CommonEventsEnum.REGISTER_SUCCESSFUL, {
  source: anything,
});
/**
 * Registering names a `source` beside the campaign parameters; logging in, just below, has the
 * campaign parameters alone. As the spread comes last, a key of the same name in it would replace
 * `source`.
 */
export const lndRegisterSchema = eventSchema(CommonEventsEnum.LND_REGISTER, { source: text, ...utmParams });
export const lndLoginSchema = eventSchema(CommonEventsEnum.LND_LOGIN, { ...utmParams });
/**
 * The detail is called `info` here, but `fail_reason` in `registerFailedSchema`, so a sender must
 * match the field to the event.
 */
export const registerErrorSchema = eventSchema(CommonEventsEnum.REGISTER_ERROR, { info: text });
export const customFirstOpenSchema = eventSchema(CommonEventsEnum.CUSTOM_FIRST_OPEN);
export const splashOpenSchema = eventSchema(CommonEventsEnum.SPLASH_OPEN);
export const splashInitializerSchema = eventSchema(CommonEventsEnum.SPLASH_INITIALIZER);
export const btnHardRateSchema = eventSchema(CommonEventsEnum.BTN_HARD_RATE);
/**
 * The three flags are declared as boolean or text, so a sender may pass true as well as 'true'.
 * `info` alone may also be an integer.
 */
export const onboardingCompletedSchema = eventSchema(CommonEventsEnum.ONBOARDING_COMPLETED, {
  source: text,
  info: textOrInteger,
  isRemoteConfigFetched: booleanOrText,
  isOnboardingConfigActive: booleanOrText,
  isOnline: booleanOrText,
});
/**
 * Whole numbers only: 2 passes, 2.5 does not.
 */
export const splashDoneSchema = eventSchema(CommonEventsEnum.SPLASH_DONE, { amount: integer });
export const lndHardRateSchema = eventSchema(CommonEventsEnum.LND_HARD_RATE);
export const jsFirstOpenSchema = eventSchema(CommonEventsEnum.JS_FIRST_OPEN);
/**
 * Shares its one parameter with `registerFailedSchema`; the event name alone tells which of the
 * two attempts failed.
 */
export const loginFailedSchema = eventSchema(CommonEventsEnum.LOGIN_FAILED, { fail_reason: text });
export const registerFailedSchema = eventSchema(CommonEventsEnum.REGISTER_FAILED, { fail_reason: text });
/**
 * Neither of the two initialization errors names a parameter, so they tell that a start went wrong
 * but have no field for the cause.
 */
export const firebaseInitializationErrorSchema = eventSchema(CommonEventsEnum.FIREBASE_INITIALIZATION_ERROR);
export const criticalAppInitializationErrorSchema = eventSchema(
  CommonEventsEnum.CRITICAL_APP_INITIALIZATION_ERROR,
);

/**
 * Kept by hand: a schema that is exported above but not listed here takes no part in the check,
 * and its event is not recognized by this union. The two plain `z.object` schemas stand among the
 * others, so `payloadUnion` has to accept both kinds.
 */
export const zCommonSchemas = payloadUnion([
  btnGetStartedSchema,
  btnCancelSchema,
  btnContinueSchema,
  btnLoginContinueAppleSchema,
  btnLoginContinueEmailSchema,
  btnLoginContinueGoogleSchema,
  btnLoginSchema,
  btnOnboarding1Schema,
  btnOnboarding2Schema,
  btnOnboarding3Schema,
  btnOnboarding4Schema,
  btnOnboarding5Schema,
  btnOnboarding6Schema,
  btnOnboarding7Schema,
  btnOnboarding8Schema,
  btnRegisterContinueAppleSchema,
  btnRegisterContinueEmailSchema,
  btnRegisterContinueGoogleSchema,
  btnRegisterSignUpSchema,
  customFirstVisitSchema,
  customSessionStartSchema,
  initializationCompleteSchema,
  lndGetStartedSchema,
  lndOnboarding1Schema,
  lndOnboarding2Schema,
  lndOnboarding3Schema,
  lndOnboarding4Schema,
  lndOnboarding5Schema,
  lndOnboarding6Schema,
  lndOnboarding7Schema,
  lndOnboarding8Schema,
  lndPopupDisplaySchema,
  loginSuccessfulSchema,
  mainPageSeenSchema,
  registerSuccessfulSchema,
  lndRegisterSchema,
  lndLoginSchema,
  registerErrorSchema,
  customFirstOpenSchema,
  splashOpenSchema,
  splashInitializerSchema,
  btnHardRateSchema,
  onboardingCompletedSchema,
  splashDoneSchema,
  lndHardRateSchema,
  jsFirstOpenSchema,
  loginFailedSchema,
  registerFailedSchema,
  firebaseInitializationErrorSchema,
  criticalAppInitializationErrorSchema,
]);
