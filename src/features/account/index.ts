// Screens still to come: each name here is what its route opens.
export {
  Placeholder as FAQ,
  Placeholder as Settings,
} from '@/components/placeholder/placeholder';
export { DeleteAccount } from './delete-account';
export { Login } from './login';
export { MainAuth } from './main-auth';
export { ResetPassword } from './reset-password';
export { SignUp } from './sign-up';
export { PlantModal } from './web-to-app/plant-modal/plant-modal';
