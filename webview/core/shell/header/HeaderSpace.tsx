import { pxToRem } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { styleClass } from '@/ui-kit/style';
import { getHeaderOffset } from './getHeaderOffset';

/** Header and two rows of menus, as they stand above the overview. */
const DESKTOP_HEIGHT = pxToRem(72 + 102);

/** Keeps the headers' place free while their code is on its way, so that the page below does not jump. */
export function HeaderSpace() {
  const height = useIsMobile() ? getHeaderOffset() : DESKTOP_HEIGHT;
  return <div className={styleClass({ flexShrink: 0, height })} />;
}
