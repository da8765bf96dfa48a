import passwordReset from '@/assets/visuals/passwordReset.png';
import { useAuthNavigation } from './authStackRoutes';
import { Notice } from './components/Notice';

/** Says that instructions were sent by e-mail. No button leads here yet: resets by e-mail use a code. */
export function EmailSent() {
  const navigation = useAuthNavigation();
  return (
    <Notice
      picture={passwordReset}
      title="Check your email"
      text="We have sent instructions to reset your password to your email address."
      button={{ label: 'LOGIN', onPress: () => navigation.popTo('Auth') }}
    />
  );
}
