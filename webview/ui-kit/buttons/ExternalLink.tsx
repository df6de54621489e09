/*
 * Renders an anchor for an outside address, which passes isLinkAddress and then forceHttps before
 * it becomes the href. A refused address leaves the anchor without an href, so there is nothing to
 * follow.
 */
import type { ReactNode } from 'react';
import { forceHttps, isLinkAddress } from '@/core/browser';
import { translate } from '@/core/l10n';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx } from '@/ui-kit/style';

export interface ExternalLinkProps {
  to: string;
  target?: string;
  className?: string;
  children?: ReactNode;
}

export function ExternalLink({ to, target, className, children }: ExternalLinkProps) {
  const descriptionId = useUniqueId('external-link');
  // The hint is aria-hidden so that it isn't met as a text of its own; aria-describedby still
  // reads it.
  const opensWindow = target === '_blank';
  return (
    <>
      <a
        href={isLinkAddress(to) ? forceHttps(to) : undefined}
        target={target}
        rel={opensWindow ? 'noopener' : undefined}
        aria-describedby={opensWindow ? descriptionId : undefined}
        className={cx('external-link', className)}
      >
        {children}
      </a>
      {opensWindow && (
        <VisuallyHiddenText id={descriptionId} aria-hidden="true">
          {translate('opens.in.new.window')}
        </VisuallyHiddenText>
      )}
    </>
  );
}
