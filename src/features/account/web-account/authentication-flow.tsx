import { useEffect, useState } from 'react';
import { FlowModal } from '@/components';
import { ForgotPasswordEmailSent } from './forgot-password-email-sent';
import { ForgotPasswordForm } from './forgot-password-form';
import { SignInForm } from './sign-in-form';
import { useAuthenticationFlow } from './use-authentication-flow';

/** When a closed window forgets what it showed, in milliseconds: by then it has slid away. */
const FORGETTING_MS = 320;

type AuthenticationFlowProps = { visible: boolean; onClose: () => void };

/** The window in which somebody signs in with an account made on the web. Its owner opens and closes it. */
export function AuthenticationFlow({ visible, onClose }: AuthenticationFlowProps) {
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setVisit((last) => last + 1), FORGETTING_MS);
    return () => clearTimeout(timer);
  }, [visible]);

  // Each visit begins afresh, also for answers to what an earlier one asked.
  return <Visit key={visit} visible={visible} onClose={onClose} />;
}

function Visit({ visible, onClose }: AuthenticationFlowProps) {
  const { stepStack, goBack, signIn, forgotPassword, emailSent } = useAuthenticationFlow(onClose);
  const step = stepStack.at(-1);
  return (
    <FlowModal
      visible={visible}
      stepStack={stepStack}
      stickyFooter={null}
      onClose={goBack}
      onDismiss={onClose}
    >
      {step === 'signIn' && <SignInForm {...signIn} onNoAccountPress={onClose} />}
      {step === 'forgotPassword' && <ForgotPasswordForm {...forgotPassword} />}
      {step === 'forgotPasswordEmailSent' && <ForgotPasswordEmailSent {...emailSent} />}
    </FlowModal>
  );
}
