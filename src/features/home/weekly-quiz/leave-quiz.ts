import { router } from 'expo-router';

/** Home, whatever lies between: nobody wants to walk back through a quiz. */
export const leaveQuiz = () => router.dismissTo('/(tabs)/home');
