import type { ReactNode } from 'react';
import { isMobileApp } from '@/core/bridge';
import { isWebAddress } from '@/core/browser';

interface CampaignImageProps {
  src?: string;
  alt?: string;
  /** Only an address of the web becomes a link: this one comes from another server. */
  href?: string;
  newWindow?: boolean;
  onClick?(): void;
  className?: string;
  /** Lies over the picture. */
  children?: ReactNode;
}

export function CampaignImage({ src = '', alt = '', href, newWindow, onClick, className, children }: CampaignImageProps) {
  const image = (
    <>
      <img className="img-fluid" src={src} alt={alt} />
      {children}
    </>
  );
  if (!href || !isWebAddress(href)) return image;
  // The native app has no way back to the bank from another page in its place.
  const target = newWindow || isMobileApp() ? '_blank' : '_self';
  return (
    <a className={className} href={href} target={target} rel="noreferrer" onClick={onClick}>
      {image}
    </a>
  );
}
