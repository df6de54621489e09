/*
 * Wraps an enrolment form in a titled section with a way back, and decides whether the form
 * appears at all. The type selects both the list to return to and the text that asks for a fuller
 * profile.
 */
import type { ReactNode } from 'react';
import { goBackOr } from '@/core/router';
import type { Profile } from '@/core/session';
import { Card } from '@/ui-kit/layout/Card';
import { Container } from '@/ui-kit/layout/Container';
import { SectionContainer } from '@/ui-kit/lists/SectionContainer';
import { Heading } from '@/ui-kit/text/Heading';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { RecipientRoute } from '../model/enumerations';
import { EnrollmentType, isProfileIncomplete } from './enrollmentRules';
import { enrollmentL10nByType } from './enrollmentTexts';

const EnrollmentTitle = ({ children }: { children: string }) => (
  <Heading tag="h1" size="h2" className="enrollment-title mt-2 mb-4">
    {children}
  </Heading>
);

/** The lists that offer to join. */
const lists = { [EnrollmentType.BillPay]: RecipientRoute.Payments, [EnrollmentType.TransferNow]: RecipientRoute.Transfers };

interface EnrollmentFrameProps {
  /**
   * A further type needs an entry in lists and in enrollmentL10nByType, as both are looked up by
   * it.
   */
  type: EnrollmentType;
  title: string;
  profile?: Profile;
  className?: string;
  children: ReactNode;
}

/** The page of an enrolment; whoever the bank knows too little about is asked to complete the profile first. */
export function EnrollmentFrame({ type, title, profile, className, children }: EnrollmentFrameProps) {
  // Children are already created as elements by the caller, but React runs them only if they are
  // placed here. With an incomplete profile the form inside is therefore never mounted.
  return (
    <SectionContainer title={title} className={className} onBack={() => goBackOr(lists[type])}>
      <Container className="py-4">
        <Card>
          <EnrollmentTitle>{title}</EnrollmentTitle>
          {isProfileIncomplete(profile) ? <HtmlL10n l10n={enrollmentL10nByType[type].updateProfile} /> : children}
        </Card>
      </Container>
    </SectionContainer>
  );
}
