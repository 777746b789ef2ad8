/*
 * Joins the reducers of all slices into the one that the store runs on, and gives the plant notes
 * a persistence of their own inside it. The store's maker wraps the result in a second one, whose
 * whitelist leaves out plantNotes, so unsent notes are written under their own key and not with
 * the root entry. When notes are loaded, damaged ones are dropped first, then the marks of running
 * work are cleared, and only then does the slice receive them.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { createTransform, persistReducer } from 'redux-persist';
import { analyticsReducer } from '@/analytics/slice';
import { api } from '@/core/api';
import { authReducer } from '@/core/identity/auth-slice';
import { userReducer } from '@/core/identity/user-slice';
import { maintenanceReducer } from '@/core/maintenance/slice';
import { remoteConfigReducer } from '@/core/remote-config/slice';
import { settingsReducer } from '@/core/settings-slice';
import { reviewReducer } from '@/features/account/review/slice';
import { webToAppReducer } from '@/features/account/web-to-app/slice';
import { askBotanistReducer } from '@/features/ask-botanist/slice';
import { plantDetailReducer } from '@/features/catalogue/plant/slice';
import { searchReducer } from '@/features/catalogue/search/slice';
import { gardeningTipsReducer } from '@/features/home/garden-tips/slice';
import { harvestReducer } from '@/features/home/harvest/slice';
import { homeReducer } from '@/features/home/slice';
import { weeklyQuizReducer } from '@/features/home/weekly-quiz/slice';
import { diagnoseReducer } from '@/features/identification/diagnose/slice';
import { identificationReducer } from '@/features/identification/slice';
import { plantNotesReducer, type UnsentNote } from '@/features/my-garden/plant-notes/slice';
import { myGardenReducer } from '@/features/my-garden/slice';
import { snapHistoryReducer } from '@/features/my-garden/snap-history/slice';
import { onboardingReducer } from '@/features/onboarding/slice';
import { tutorialReducer } from '@/features/onboarding/tutorial/slice';
import { remindersReducer } from '@/features/reminders/slice';
import { plantFinderReducer } from '@/features/tools/plant-finder/slice';
import { waterCalculatorReducer } from '@/features/tools/water-calculator/slice';
import { dropDamagedRecords } from './damaged-records';
import { storage } from './storage';

/** Unsent notes are stored on their own: they change with each letter, and a large garden takes long to write. */
const storedNotesReducer = persistReducer(
  {
    key: 'plantNotes',
    storage,
    timeout: 0,
    whitelist: ['unsentNotes'],
    transforms: [
      // What was under way ended with the application.
      createTransform<UnsentNote[], UnsentNote[]>(
        null,
        (notes) => {
          // Takes the damaged notes out of this very array, so the next statement sees the
          // shortened list; the object around it only supplies the field name under which the
          // shape is found. It has to come first, because a note without a list of attachments
          // would make the mapping below throw.
          dropDamagedRecords('plantNotes', { unsentNotes: notes });
          // Nothing is changed on writing, so a note may be stored with isUnderWay true; it comes
          // back with false, as do its photos with isUploading.
          return notes.map((note) => ({
            ...note,
            isUnderWay: false,
            attachments: note.attachments.map((photo) => ({ ...photo, isUploading: false })),
          }));
        },
        { whitelist: ['unsentNotes'] },
      ),
    ],
  },
  plantNotesReducer,
);

/**
 * These keys are also the names in the stored entry, in the whitelist and in the migrations. A
 * stored slice renamed here alone would begin from its initial state. The api reducer must stand
 * under its own reducerPath, where its middleware looks for it.
 */
export const combinedReducer = combineReducers({
  auth: authReducer,
  search: searchReducer,
  tutorial: tutorialReducer,
  settings: settingsReducer,
  remoteConfig: remoteConfigReducer,
  analytics: analyticsReducer,
  user: userReducer,
  home: homeReducer,
  harvest: harvestReducer,
  identification: identificationReducer,
  diagnose: diagnoseReducer,
  plantDetail: plantDetailReducer,
  waterCalculator: waterCalculatorReducer,
  myGarden: myGardenReducer,
  reminders: remindersReducer,
  snapHistory: snapHistoryReducer,
  maintenance: maintenanceReducer,
  plantNotes: storedNotesReducer,
  gardenTips: gardeningTipsReducer,
  weeklyQuiz: weeklyQuizReducer,
  askBotanist: askBotanistReducer,
  plantFinder: plantFinderReducer,
  onboarding: onboardingReducer,
  review: reviewReducer,
  webToApp: webToAppReducer,
  [api.reducerPath]: api.reducer,
});

/**
 * The module of damaged records, imported above, takes this type back by a type-only import, so no
 * import cycle is left at run time.
 */
export type RootState = ReturnType<typeof combinedReducer>;
