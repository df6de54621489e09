/*
 * Flattens a campaign into one shape for web and phone, so that what draws it need not know the
 * difference.
 */
import type { InterstitialPresentation } from './insightServer';

/** The campaign as this device shows it: phones have pictures for each way to hold them. */
export function presentationFor(
  { webPresentation, mobilePresentation }: InterstitialPresentation,
  isPhone: boolean,
  isLandscape: boolean,
) {
  // Also the beginning of a member's name below: 'portrait' leads to `portraitImageUrl`.
  const side = isLandscape ? 'landscape' : 'portrait';
  const shown = isPhone ? mobilePresentation : webPresentation;
  const picture = (name: 'headerImageUrl' | 'footerImageUrl') =>
    isPhone ? mobilePresentation?.[name]?.[side] : webPresentation?.[name];
  const images = isPhone
    ? mobilePresentation?.bodyImages?.map((image) => ({
        ...image,
        src: image[`${side}ImageUrl`],
        alt: image.mobileImageAltText,
      }))
    : webPresentation?.bodyImages?.map((image) => ({ ...image, src: image.webImageUrl, alt: image.webImageAltText }));
  // A missing presentation gives an empty text and no pictures. `toSorted` returns a new list;
  // pictures without an order count as 0 and keep their sequence among equals.
  return {
    header: picture('headerImageUrl'),
    footer: picture('footerImageUrl'),
    bodyType: shown?.bodyType,
    bodyText: shown?.bodyText ?? '',
    rotationSpeed: shown?.rotationSpeed,
    images: (images ?? []).toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0)),
  };
}

export type ShownPresentation = ReturnType<typeof presentationFor>;
