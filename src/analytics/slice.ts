/*
 * Holds the analytics state of the running app in one Redux slice: first-run progress, deep link
 * results, start-up and a few flags for what is on screen. Nearly all reducers come from one
 * factory that overwrites a single field; only the run counter computes its next value. Callers
 * dispatch the exported actions and read through the exported selectors, which expect the slice
 * under its own name in the root state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the data of a deep link arrived, and after how many milliseconds of start-up. */
export type UdlFoundStatus = { status: 'NOT_FOUND' | 'FOUND' | 'LOGGED'; amount: number };

/** The first open of this installation; the names are those of the events that repeat it. */
export type CfoHistory = {
  cfo_app_version: string;
  cfo_time: string;
  cfo_user_pseudo_id: string;
  cfo_user_id: string;
};

/**
 * The matching state fields are typed as plain text or null, so the compiler does not limit them
 * to the values listed here and below.
 */
export const DeeplinkCampaign = { FACEBOOK_W2A: 'facebook_w2a_120325' } as const;
export const DeeplinkOnboarding = { WEED: 'weed_onboarding' } as const;

export type AnalyticsState = {
  customFirstOpen: boolean;
  onboardingComplete: boolean;
  reviewMode: boolean;
  /** 1 during the whole first run. */
  runCount: number;
  /**
   * Null means that no campaign has been stored.
   */
  deeplinkCampaignType: string | null;
  deeplinkOnboardingType: string | null;
  /**
   * Kept apart from the result below, so the two sources can each report their own status and
   * time.
   */
  udlFoundedOnDeepLink: UdlFoundStatus;
  udlFoundedOnInstallConversionData: UdlFoundStatus;
  /**
   * Null until the start has been recorded, so a reader must check it before computing a duration.
   */
  appInitializerStartTime: number | null;
  isAppInitialized: boolean;
  shouldShowOnboardingLoginModal: boolean;
  isFullscreenLoadingVisible: boolean;
  currentPathname: string | null;
  /**
   * Either null or complete: all four texts are required once a record is stored.
   */
  cfoHistory: CfoHistory | null;
  showInterviewPopup: boolean;
  isInterviewPopupDismissed: boolean;
};

/**
 * The state before anything is dispatched. customFirstOpen begins as true and has to be cleared,
 * whereas the other flags begin as false.
 */
const initialState: AnalyticsState = {
  customFirstOpen: true,
  onboardingComplete: false,
  reviewMode: false,
  runCount: 0,
  deeplinkCampaignType: null,
  deeplinkOnboardingType: null,
  udlFoundedOnDeepLink: { status: 'NOT_FOUND', amount: 0 },
  udlFoundedOnInstallConversionData: { status: 'NOT_FOUND', amount: 0 },
  appInitializerStartTime: null,
  isAppInitialized: false,
  shouldShowOnboardingLoginModal: false,
  isFullscreenLoadingVisible: false,
  currentPathname: null,
  cfoHistory: null,
  showInterviewPopup: false,
  isInterviewPopupDismissed: false,
};

/**
 * Makes a reducer for one field, and the payload type follows from the field's name. For example,
 * setter('currentPathname') accepts text or null, and setter('reviewMode') a boolean.
 */
const setter =
  <Field extends keyof AnalyticsState>(field: Field) =>
  (state: AnalyticsState, { payload }: PayloadAction<AnalyticsState[Field]>) => {
    // Assigning is allowed because createSlice hands reducers an Immer draft. The value is
    // replaced, not merged, so a new UdlFoundStatus needs both its status and its amount.
    state[field] = payload;
  };

const analyticsSlice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    setCustomFirstOpen: setter('customFirstOpen'),
    setOnboardingComplete: setter('onboardingComplete'),
    setReviewMode: setter('reviewMode'),
    // Goes from 0 to 1 on the first dispatch, so it must be dispatched once per start for the
    // count to equal the number of runs.
    incrementRunCount(state) {
      state.runCount += 1;
    },
    setDeeplinkCampaignType: setter('deeplinkCampaignType'),
    setDeeplinkOnboardingType: setter('deeplinkOnboardingType'),
    setUdlFoundedOnDeepLink: setter('udlFoundedOnDeepLink'),
    setUdlFoundedOnInstallConversionData: setter('udlFoundedOnInstallConversionData'),
    setAppInitializerStartTime: setter('appInitializerStartTime'),
    setIsAppInitialized: setter('isAppInitialized'),
    setShouldShowOnboardingLoginModal: setter('shouldShowOnboardingLoginModal'),
    setIsFullscreenLoadingVisible: setter('isFullscreenLoadingVisible'),
    setCurrentPathname: setter('currentPathname'),
    setCfoHistory: setter('cfoHistory'),
    setShowInterviewPopup: setter('showInterviewPopup'),
    setIsInterviewPopupDismissed: setter('isInterviewPopupDismissed'),
  },
  selectors: {
    // Here state is the slice's own state; the exported versions take the root state.
    selectCustomFirstOpen: (state) => state.customFirstOpen,
    selectOnboardingComplete: (state) => state.onboardingComplete,
    selectReviewMode: (state) => state.reviewMode,
    selectRunCount: (state) => state.runCount,
    selectDeeplinkCampaignType: (state) => state.deeplinkCampaignType,
    selectUdlFoundedOnDeepLink: (state) => state.udlFoundedOnDeepLink,
    selectUdlFoundedOnInstallConversionData: (state) => state.udlFoundedOnInstallConversionData,
    selectAppInitializerStartTime: (state) => state.appInitializerStartTime,
    selectIsAppInitialized: (state) => state.isAppInitialized,
    selectShouldShowOnboardingLoginModal: (state) => state.shouldShowOnboardingLoginModal,
    selectIsFullscreenLoadingVisible: (state) => state.isFullscreenLoadingVisible,
    selectCurrentPathname: (state) => state.currentPathname,
    selectShowInterviewPopup: (state) => state.showInterviewPopup,
    selectIsInterviewPopupDismissed: (state) => state.isInterviewPopupDismissed,
  },
});

export const {
  setCustomFirstOpen,
  setOnboardingComplete,
  setReviewMode,
  incrementRunCount,
  setDeeplinkCampaignType,
  setDeeplinkOnboardingType,
  setUdlFoundedOnDeepLink,
  setUdlFoundedOnInstallConversionData,
  setAppInitializerStartTime,
  setIsAppInitialized,
  setShouldShowOnboardingLoginModal,
  setIsFullscreenLoadingVisible,
  setCurrentPathname,
  setCfoHistory,
  setShowInterviewPopup,
  setIsInterviewPopupDismissed,
} = analyticsSlice.actions;
/**
 * These look for the slice under state.analytics, so the reducer has to be mounted under that key.
 */
export const {
  selectCustomFirstOpen,
  selectOnboardingComplete,
  selectReviewMode,
  selectRunCount,
  selectDeeplinkCampaignType,
  selectUdlFoundedOnDeepLink,
  selectUdlFoundedOnInstallConversionData,
  selectAppInitializerStartTime,
  selectIsAppInitialized,
  selectShouldShowOnboardingLoginModal,
  selectIsFullscreenLoadingVisible,
  selectCurrentPathname,
  selectShowInterviewPopup,
  selectIsInterviewPopupDismissed,
} = analyticsSlice.selectors;
export const analyticsReducer = analyticsSlice.reducer;
