import { LoginMainLayout } from './LoginMainLayout';
import { LoginSplitLayout, type LoginSplitLayoutProps } from './LoginSplitLayout';

/** The frame of every step after the first. */
export function LoginStepLayout({ className, ...split }: LoginSplitLayoutProps) {
  return (
    <LoginMainLayout className={className}>
      <LoginSplitLayout {...split} />
    </LoginMainLayout>
  );
}
