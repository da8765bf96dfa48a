import passwordReset from '@/assets/visuals/passwordReset.png';
import { useAuthNavigation } from './authStackRoutes';
import { Notice } from './components/Notice';

/** The end of a password reset. */
export function ResetSuccess() {
  const navigation = useAuthNavigation();
  return (
    <Notice
      picture={passwordReset}
      title="Password reset successful"
      text="You have successfully reset your password. Please use your new password when sign in."
      button={{ label: 'LOGIN', onPress: () => navigation.reset({ index: 0, routes: [{ name: 'Auth' }] }) }}
    />
  );
}
