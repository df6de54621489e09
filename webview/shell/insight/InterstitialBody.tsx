/*
 * Chooses how a campaign's content is drawn by its body type: free-form text goes through
 * SafeHtml, and a list of images becomes the slides of a carousel. The close handler is passed
 * down to each image, so that a click on a picture also closes the interstitial.
 */
import type { ShownPresentation } from '@/core/insight/presentationFor';
import { styleClass } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { CampaignImage } from '@/ui-kit/widgets/CampaignImage';
import { InterstitialCarousel } from './InterstitialCarousel';

const InterstitialBodyType = { MultiImage: 'MULTI_IMAGE', FreeForm: 'FREE_FORM' } as const;

/**
 * Lies across the lower end of the picture; the translucent black keeps light text legible on
 * bright images.
 */
const band = styleClass({
  position: 'absolute',
  right: 0,
  bottom: 0,
  left: 0,
  padding: '0.5rem',
  backgroundColor: 'rgba(0, 0, 0, 0.3)',
  '& h3': { margin: 0, fontSize: 20 },
});

interface InterstitialBodyProps {
  shown: ShownPresentation;
  onClose(): void;
}

type InterstitialBodyImageProps = ShownPresentation['images'][number] & Pick<InterstitialBodyProps, 'onClose'>;

/** A picture with what stands across its lower end. */
function InterstitialBodyImage({ src, alt, redirectUrl, openInNewWindow, header, caption, onClose, ...colors }: InterstitialBodyImageProps) {
  // The band is left out when there is neither header nor caption. An empty colour falls back to
  // white just like a missing one.
  return (
    <CampaignImage src={src} alt={alt} href={redirectUrl} newWindow={openInNewWindow} onClick={onClose}>
      {(header || caption) && (
        <div className={band}>
          {header && <h3 style={{ color: colors.headerColor || '#ffffff' }}>{header}</h3>}
          {caption && <span style={{ color: colors.captionColor || '#ffffff' }}>{caption}</span>}
        </div>
      )}
    </CampaignImage>
  );
}

/**
 * One header or caption among the images removes the indicators for all slides: three images, one
 * with a caption, get arrows but no indicators.
 */
const InterstitialMultiImageBody = ({ shown: { images, rotationSpeed }, onClose }: InterstitialBodyProps) => (
  <InterstitialCarousel
    interval={rotationSpeed}
    showArrowIndicators={images.length > 1}
    showIndicators={!images.some(({ header, caption }) => header || caption)}
    slides={images.map((image, index) => (
      <InterstitialBodyImage key={index} {...image} onClose={onClose} />
    ))}
  />
);

export function InterstitialBody(props: InterstitialBodyProps) {
  const { bodyType, bodyText, images } = props.shown;
  if (bodyType === InterstitialBodyType.FreeForm) {
    return <SafeHtml tag="div" className="interstitial-body-free-form p-3" html={bodyText} />;
  }
  // An unknown body type or an empty image list draws nothing.
  if (bodyType !== InterstitialBodyType.MultiImage || images.length === 0) return null;
  return <InterstitialMultiImageBody {...props} />;
}
