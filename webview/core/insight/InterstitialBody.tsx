/*
 * Draws the middle part of a campaign: either the bank's HTML or a carousel of pictures, chosen by
 * the body type. Any other type, or a carousel without pictures, draws nothing.
 */
import { styleClass } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { CampaignImage } from './CampaignImage';
import { InterstitialCarousel } from './InterstitialCarousel';
import type { ShownPresentation } from './presentationFor';

const InterstitialBodyType = { MultiImage: 'MULTI_IMAGE', FreeForm: 'FREE_FORM' } as const;

const band = styleClass({
  position: 'absolute',
  right: 0,
  bottom: 0,
  left: 0,
  padding: '0.5rem',
  backgroundColor: 'rgba(0, 0, 0, 0.3)',
  '& h3': { margin: 0, fontSize: 20 },
});

export function InterstitialBody({ shown, onClose }: { shown: ShownPresentation; onClose(): void }) {
  // These values come from `presentationFor`, so the pictures are already sorted and fit the
  // device.
  const { bodyType, bodyText, images, rotationSpeed } = shown;
  if (bodyType === InterstitialBodyType.FreeForm) {
    return <SafeHtml tag="div" className="interstitial-body-free-form p-3" html={bodyText} />;
  }
  if (bodyType !== InterstitialBodyType.MultiImage || images.length === 0) return null;
  // Arrows need at least two pictures. One header or caption on any slide hides the indicators for
  // the whole carousel: three pictures, one with a caption, give arrows but no indicators. An
  // empty colour falls back to white, as a missing one does.
  return (
    <InterstitialCarousel
      interval={rotationSpeed}
      showArrowIndicators={images.length > 1}
      showIndicators={!images.some(({ header, caption }) => header || caption)}
      slides={images.map(({ src, alt, redirectUrl, openInNewWindow, header, caption, ...colors }, index) => (
        <CampaignImage key={index} src={src} alt={alt} href={redirectUrl} newWindow={openInNewWindow} onClick={onClose}>
          {(header || caption) && (
            <div className={band}>
              {header && <h3 style={{ color: colors.headerColor || '#ffffff' }}>{header}</h3>}
              {caption && <span style={{ color: colors.captionColor || '#ffffff' }}>{caption}</span>}
            </div>
          )}
        </CampaignImage>
      ))}
    />
  );
}
