import type { ReactNode } from 'react';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { classNameBuilder, cx, styleClass, useComponentStyles } from '@/ui-kit/style';

export interface SectionContainerProps {
  title?: string;
  onBack?: () => void;
  backText?: string;
  children?: ReactNode;
  /** Keeps the content within the width of the page's texts. */
  useContentContainer?: boolean;
  pageHeaderChildren?: ReactNode;
  /** False: the header shows on phones only. */
  desktop?: boolean;
  color?: string;
  block?: boolean;
  disabled?: boolean;
  contrast?: boolean;
  className?: string;
}

/** A section of a page under a header of its own. */
export function SectionContainer(props: SectionContainerProps) {
  const { title = '', onBack, backText, children, useContentContainer, pageHeaderChildren, desktop, color } = props;
  const { backgroundColor, textColor } = useComponentStyles('sectionContainer', { color });
  return (
    <div className={cx(styleClass({ backgroundColor, color: textColor }), classNameBuilder('section-container', props))}>
      <PageHeader {...{ title, onBack, backText, color, desktop }}>{pageHeaderChildren}</PageHeader>
      {useContentContainer ? <Container>{children}</Container> : children}
    </div>
  );
}
