import { ShieldQuestionMark } from 'lucide-react';
import type { SecurityQuestion } from '@/api/profile';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailed } from '../LoadFailed';
import { fetchSecurityQuestionChoices, fetchSecurityQuestions } from './securityQuestions';
import { SecurityQuestionsForm } from './SecurityQuestionsForm';
import { securityTexts } from './securityTexts';

interface Props {
  done: () => void;
  /** What the page could not read, or not yet, is read here. */
  securityQuestions?: SecurityQuestion[];
  securityChoices?: string[][];
}

export function SecurityQuestionsDrawer({ done, securityQuestions, securityChoices }: Props) {
  const [lists, { error }, reload] = useAsync(() =>
    Promise.all([securityQuestions ?? fetchSecurityQuestions(), securityChoices ?? fetchSecurityQuestionChoices()]),
  );
  const content = () => {
    if (lists) return <SecurityQuestionsForm done={done} securityQuestions={lists[0]} securityChoices={lists[1]} />;
    return error ? <LoadFailed error={error} onRetry={reload} /> : <ListPlaceholder />;
  };
  return (
    <>
      <DrawerHeader title={securityTexts.questions.drawer.title} icon={ShieldQuestionMark} />
      <DrawerContent>{content()}</DrawerContent>
    </>
  );
}
