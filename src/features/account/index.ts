// Screens still to come: each name here is what its route opens.
export {
  Placeholder as DeleteAccount,
  Placeholder as FAQ,
  Placeholder as Login,
  Placeholder as MainAuth,
  Placeholder as PlantModal,
  Placeholder as ResetPassword,
  Placeholder as Settings,
  Placeholder as SignUp,
} from '@/components/placeholder/placeholder';
