import { LayoutGrid } from 'lucide-react';
import { Children, useState, type ReactNode } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { useLocation } from '@/core/router';
import { sideRoom } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { cx, styleClass } from '@/ui-kit/style';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { QuickActionsHeader } from './QuickActionsHeader';
import { quickActionsTexts, type QuickActionsPage } from './quickActionsTexts';
import { tileGroup } from './tileGroup';

export interface QuickActionsProps {
  page: QuickActionsPage;
  /** The page's tools. One that shows nothing still counts: leave out what the customer may not have. */
  children?: ReactNode;
  className?: string;
}

const around = styleClass({ marginBottom: '1rem' });
const sheet = styleClass({ padding: `1rem ${sideRoom}` });

function GatheredTools({ page, children }: Pick<QuickActionsProps, 'page' | 'children'>) {
  const [isOpen, setOpen] = useState(false);
  const texts = quickActionsTexts[page];
  const title = texts ? translateWithDefault(...texts.title) : '';
  return (
    <>
      <ActionTile
        className="quick-actions-widget"
        icon={<LayoutGrid aria-hidden />}
        title={title}
        color="callToAction"
        hoverable={false}
        onClick={() => setOpen(true)}
      />
      <Drawer isOpen={isOpen} onClose={() => setOpen(false)} size="sheet" className="quick-actions-drawer">
        <QuickActionsHeader title={title} subtitle={texts ? translateWithDefault(...texts.subtitle) : ''} />
        <div className={cx('quick-actions-content', sheet, tileGroup)}>{children}</div>
      </Drawer>
    </>
  );
}

/** A page's tools on phones: behind one tile, or the only one itself. Wider pages show them in a column of their own. */
export function QuickActions({ page, className, children }: QuickActionsProps) {
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  if (!isMobile) return null;
  const tools = Children.toArray(children);
  return (
    <div className={cx('quick-actions-container', around, className)}>
      {/* A tool that leads to another page closes the sheet. */}
      {tools.length > 1 ? <GatheredTools key={pathname} page={page}>{tools}</GatheredTools> : tools}
    </div>
  );
}
