/*
 * Draws a text button with a download icon that hands its address and extension to openFile on a
 * click. What comes back goes to tellIfBlocked, and what is thrown goes to notifyError.
 */
import { Download } from 'lucide-react';
import { openFile } from '@/core/browser';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { notifyError } from '@/ui-kit/notifications';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { cx } from '@/ui-kit/style';
import { TextButton, type TextButtonProps } from './TextButton';

export interface DownloadButtonProps extends TextButtonProps {
  url: string;
  /** Without the dot: "pdf". */
  extension: string;
  hideChildrenOnMobile?: boolean;
}

export function DownloadButton({
  url,
  extension,
  hideChildrenOnMobile = true,
  className = '',
  children,
  ...props
}: DownloadButtonProps) {
  // It is set after the spread props, so it takes the place of an onClick from the caller.
  const download = () => {
    try {
      tellIfBlocked(openFile(url, extension));
    } catch (error) {
      notifyError(error as Error);
    }
  };
  // Where d-none hides the span, screen readers lose its words too, so they are repeated as
  // visually hidden text.
  const isMobile = useIsMobile();
  return (
    <TextButton {...props} className={cx('download-button', className)} onClick={download}>
      <Download size="1.25rem" aria-hidden />
      {children && <span className={hideChildrenOnMobile ? 'd-none d-md-inline' : undefined}>{children}</span>}
      {hideChildrenOnMobile && isMobile && <VisuallyHiddenText>{children}</VisuallyHiddenText>}
    </TextButton>
  );
}
