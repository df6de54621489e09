/*
 * Shows the heading of the security questions with a button that opens their drawer. Both lists
 * are requested as soon as the section appears, so the drawer can start with them if they have
 * arrived; what is missing at the click, it reads itself.
 */
import { openDrawerThrottled } from '@/core/drawer';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { fetchSecurityQuestionChoices, fetchSecurityQuestions } from './securityQuestions';
import { SecurityQuestionsDrawer } from './SecurityQuestionsDrawer';
import { securityTexts } from './securityTexts';

const { questions: texts } = securityTexts;

export function SecurityQuestionsSection() {
  const [securityQuestions, { isLoading }, reloadQuestions] = useAsync(fetchSecurityQuestions);
  const [securityChoices] = useAsync(fetchSecurityQuestionChoices);

  // While the questions are being read, undefined makes the drawer ask for them itself, so a list
  // that may be out of date is not used.
  const openDrawer = () =>
    openDrawerThrottled(({ done }) => (
      <SecurityQuestionsDrawer
        securityQuestions={isLoading ? undefined : securityQuestions}
        securityChoices={securityChoices}
        done={() => {
          // Started without waiting, so the drawer does not stay open for the reload.
          void reloadQuestions();
          done();
        }}
      />
    ));
  return (
    <SectionHeading title={texts.header()}>
      <TextButton color="callToAction" className="update-questions-btn" onClick={openDrawer}>
        {texts.updateBtn()}
      </TextButton>
    </SectionHeading>
  );
}
