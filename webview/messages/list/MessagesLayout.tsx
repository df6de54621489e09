import type { ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Container } from '@/ui-kit/layout/Container';
import { ScrollableContainer } from '@/ui-kit/layout/ScrollableContainer';
import { SeparateParts } from '@/ui-kit/layout/SeparateParts';

interface MessagesLayoutProps {
  className?: string;
  Header: ReactNode;
  LeftColumn: ReactNode;
  RightColumn: ReactNode;
  Footer: ReactNode;
  /** Phones show one thing at a time: the list, or what was opened from it. */
  isPaneOpen: boolean;
}

/** As high as the window allows below the header; a list longer than that scrolls beside the open message. */
const HEIGHT = 'max(550px, calc(100dvh - 20rem))';

/** A list of messages on the left, the open one on the right. Turning the phone keeps both, and a letter half written. */
export function MessagesLayout({ className, Header, LeftColumn, RightColumn, Footer, isPaneOpen }: MessagesLayoutProps) {
  const isMobile = useIsMobile();
  // The list stays as it was until the customer comes back to it.
  const isListHidden = isMobile && isPaneOpen;
  return (
    <div className={className}>
      <div hidden={isListHidden}>{Header}</div>
      <Container className="messages-sub-container" {...(isListHidden && { px: 0 })}>
        <div className={isMobile ? undefined : 'row'}>
          <div className={isMobile ? undefined : 'col-md-6 col-lg-5'} hidden={isListHidden}>
            <ScrollableContainer inPage={isMobile} height={HEIGHT} className="left-pane">
              <SeparateParts>{LeftColumn}</SeparateParts>
            </ScrollableContainer>
            {Footer}
          </div>
          {(isPaneOpen || !isMobile) && (
            <div className={isMobile ? undefined : 'col-md-6 col-lg-7'}>
              <ScrollableContainer inPage={isMobile} height={HEIGHT} className="right-pane">
                <SeparateParts>{RightColumn}</SeparateParts>
              </ScrollableContainer>
            </div>
          )}
        </div>
      </Container>
    </div>
  );
}
