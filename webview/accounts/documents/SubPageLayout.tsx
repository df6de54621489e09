import type { ReactNode } from 'react';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { accountCommonTexts } from '../accountTexts';

interface SubPageLayoutProps {
  title: string;
  /** Without it there is no way back to show. */
  onBack?(): void;
  backText?: string;
  color?: string;
  className?: string;
  children: ReactNode;
}

/** The frame of a page below the accounts. */
export const SubPageLayout = ({ title, onBack, backText, color, className, children }: SubPageLayoutProps) => (
  <div className={className}>
    <PageHeader
      title={title}
      titleTag="h1"
      desktop={Boolean(onBack)}
      onBack={onBack}
      backText={backText ?? accountCommonTexts.backBtn()}
      color={color}
    />
    <Container className="pt-3 pt-md-0 pb-5">{children}</Container>
  </div>
);
