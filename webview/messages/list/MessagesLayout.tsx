import type { ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Container } from '@/ui-kit/layout/Container';
import { ScrollableContainer } from '@/ui-kit/layout/ScrollableContainer';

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

/** A list of messages on the left, the open one on the right. */
export function MessagesLayout({ className, Header, LeftColumn, RightColumn, Footer, isPaneOpen }: MessagesLayoutProps) {
  if (useIsMobile()) {
    return (
      <div className={className}>
        {/* The list stays as it was until the customer comes back to it. */}
        <div hidden={isPaneOpen}>
          {Header}
          <Container className="messages-sub-container">
            {LeftColumn}
            {Footer}
          </Container>
        </div>
        {isPaneOpen && RightColumn}
      </div>
    );
  }
  return (
    <div className={className}>
      {Header}
      <Container className="messages-sub-container">
        <div className="row">
          <div className="col-md-6 col-lg-5">
            <ScrollableContainer height={HEIGHT} className="left-pane">
              {LeftColumn}
            </ScrollableContainer>
            {Footer}
          </div>
          <div className="col-md-6 col-lg-7">
            <ScrollableContainer height={HEIGHT} className="right-pane">
              {RightColumn}
            </ScrollableContainer>
          </div>
        </div>
      </Container>
    </div>
  );
}
