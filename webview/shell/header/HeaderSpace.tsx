import { pxToRem } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { styleClass } from '@/ui-kit/style';
import { useAreaPages } from '../menu/useAreaPages';
import { getHeaderOffset } from './getHeaderOffset';

const HEADER_WITH_MENU = 72 + 56;
const AREA_PAGES = 46;

/** Keeps the headers' place free while their code is on its way, so that the page below does not jump. */
export function HeaderSpace() {
  const hasAreaPages = useAreaPages()?.length !== 0;
  const height = useIsMobile() ? getHeaderOffset() : pxToRem(HEADER_WITH_MENU + (hasAreaPages ? AREA_PAGES : 0));
  return <div className={styleClass({ flexShrink: 0, height })} />;
}
