import type { ReactNode } from 'react';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';

interface DocumentsFrameProps {
  title: string;
  mobileTitle?: string;
  /** Phones show the way back. */
  onBack?(): void;
  backText?: string;
  /** Stands beside the documents, on phones below them. */
  actions: ReactNode;
  children: ReactNode;
}

/** The frame of the pages that show and manage documents. */
export const DocumentsFrame = ({ title, mobileTitle = title, onBack, backText, actions, children }: DocumentsFrameProps) => (
  <div className="documents-page">
    <PageHeader desktop={Boolean(onBack)} title={mobileTitle} titleTag="h1" onBack={onBack} backText={backText} />
    <PageHeading text={title} />
    <SplitLayout>
      <SplitLayout.LeftColumn>{children}</SplitLayout.LeftColumn>
      <SplitLayout.RightColumn>{actions}</SplitLayout.RightColumn>
    </SplitLayout>
  </div>
);
