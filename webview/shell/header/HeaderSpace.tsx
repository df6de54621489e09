import { pxToRem } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { belowUnknown } from '@/ui-kit/layout/unsettled';
import { styleClass } from '@/ui-kit/style';
import { useAreaPages } from '../menu/useAreaPages';
import { getHeaderOffset } from './getHeaderOffset';

const HEADER_WITH_MENU = 72 + 56;
const AREA_PAGES = 46;

/** Until the menu is drawn, nobody knows how many rows it takes. */
export const belowUnknownMenu = belowUnknown('#main');

/** Keeps the headers' place free while their code is on its way, so that the page below does not jump. */
export function HeaderSpace() {
  const hasAreaPages = useAreaPages()?.length !== 0;
  const style = useIsMobile()
    ? { height: getHeaderOffset() }
    : { height: pxToRem(HEADER_WITH_MENU + (hasAreaPages ? AREA_PAGES : 0)), ...belowUnknownMenu };
  return <div className={styleClass({ flexShrink: 0, ...style })} />;
}
