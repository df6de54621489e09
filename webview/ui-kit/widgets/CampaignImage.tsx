import type { ReactNode } from 'react';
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
  return (
    <a className={className} href={href} target={newWindow ? '_blank' : '_self'} rel="noreferrer" onClick={onClick}>
      {image}
    </a>
  );
}
