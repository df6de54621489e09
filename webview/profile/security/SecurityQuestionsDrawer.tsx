/*
 * Gives the security questions a drawer heading and content area, and passes its props on
 * unchanged. It renders no Drawer itself: the section opens it through openDrawerThrottled.
 */
import { ShieldQuestionMark } from 'lucide-react';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { SecurityQuestions, type SecurityQuestionsProps } from './SecurityQuestions';
import { securityTexts } from './securityTexts';

export function SecurityQuestionsDrawer(props: SecurityQuestionsProps) {
  return (
    <>
      <DrawerHeader title={securityTexts.questions.drawer.title} icon={ShieldQuestionMark} />
      <DrawerContent>
        <SecurityQuestions {...props} />
      </DrawerContent>
    </>
  );
}
