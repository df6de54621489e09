import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';

interface ServicePageProps {
  /** Text key. */
  title: string;
  /** Replaces the page: going back from where it leads must not end in a form that is done. */
  onBack(): void;
  className: string;
  children: ReactNode;
}

const column = styleClass({ maxWidth: '45rem', margin: '0 auto', padding: '1.5rem 0 3rem' });

/** One of an account's services, on a page of its own with a way back. */
export function ServicePage({ title, onBack, className, children }: ServicePageProps) {
  const isMobile = useIsMobile();
  useDocumentTitle(title);
  return (
    <div className={className}>
      <PageHeader title={title} titleTag="h1" onBack={onBack} />
      <Container>
        <div className={column}>
          {!isMobile && (
            <Heading tag="h1" mb={4}>
              {translate(title)}
            </Heading>
          )}
          {children}
        </div>
      </Container>
    </div>
  );
}
