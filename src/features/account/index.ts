export { DeleteAccount } from './delete-account';
export { Login } from './login';
export { MainAuth } from './main-auth';
export { FAQ } from './profile/faq';
export { Settings } from './profile/settings';
export { ResetPassword } from './reset-password';
export { HelpReviewSheet, UserReviewSheet } from './review/review-sheets';
export { SignUp } from './sign-up';
export { PlantModal } from './web-to-app/plant-modal/plant-modal';
