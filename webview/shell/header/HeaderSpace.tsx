import { pxToRem } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { belowUnknown } from '@/ui-kit/layout/unsettled';
import { styleClass } from '@/ui-kit/style';
import { getHeaderOffset } from './getHeaderOffset';

/** The header, the menu and the pages of an area. */
const USUAL_HEIGHT = 72 + 56 + 46;

/** Keeps the headers' place free while their code is on its way. Nobody knows yet how many rows the menu takes. */
export function HeaderSpace() {
  const style = useIsMobile() ? { height: getHeaderOffset() } : { height: pxToRem(USUAL_HEIGHT), ...belowUnknown('#main') };
  return <div className={styleClass({ flexShrink: 0, ...style })} />;
}
