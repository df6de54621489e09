/*
 * Lays out the top of a message screen: the title, the search passed in as children, and the
 * control for selecting all. Its title comes from the list context, so it has to be rendered
 * inside MessageListContext. Whether the device is a phone decides the spacing, the grid classes
 * and whether phoneAction appears.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { styleClass } from '@/ui-kit/style';
import { useMessageList } from './MessageListContext';
import { MessageSelectAll } from './MessageSelectAll';

const space = styleClass({ display: 'flex', flexDirection: 'column', gap: '0.5rem', marginBottom: '0.5rem' });
const phoneSpace = styleClass({ paddingTop: '0.75rem' });

interface MessagesHeaderProps {
  /**
   * PageHeading gets it at any width, PageHeader on phones only.
   */
  titleClassName?: string;
  /** Stands at the right of the title. */
  action?: ReactNode;
  /** Stands below the search on phones. */
  phoneAction?: ReactNode;
  /** The search. */
  children: ReactNode;
}

/** The title, the search, and what can be done with many messages at once. */
export function MessagesHeader({ titleClassName, action, phoneAction, children }: MessagesHeaderProps) {
  const { title } = useMessageList().texts;
  const isMobile = useIsMobile();
  // The column classes are those of the list column in MessagesLayout, which keeps the checkbox as
  // wide as the list below it. Phones drop the row class here as they do there.
  return (
    <>
      <PageHeader title={title} desktop={false} titleTag="h1" className={isMobile ? titleClassName : undefined} />
      <PageHeading text={title} className={titleClassName}>
        {action}
      </PageHeading>
      <Container className={`${space} ${isMobile ? phoneSpace : ''}`}>
        {children}
        {isMobile && phoneAction}
        <div className={isMobile ? undefined : 'row'}>
          <div className="col-md-6 col-lg-5">
            <MessageSelectAll />
          </div>
        </div>
      </Container>
    </>
  );
}
