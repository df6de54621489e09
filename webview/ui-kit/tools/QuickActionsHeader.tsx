/*
 * Draws the top of the sheet with a page's gathered tools: title, subtitle and a button that
 * closes it. The closing function and the heading's id come from the drawer's context, so it
 * belongs inside a `Drawer`.
 */
import { roomToStick, sideRoom } from '@/core/theme';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';

/**
 * The background and `zIndex` go with the sticky position: without them, tiles scrolling below
 * would show through the header or over it.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  header: {
    // Stays in sight when many tools scroll below it.
    [roomToStick]: { position: 'sticky' },
    zIndex: 1,
    top: 0,
    display: 'flex',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spacing(3),
    padding: `${spacing(3)} ${sideRoom}`,
    borderBottom: `1px solid ${palette.grey.light}`,
    backgroundColor: palette.default.main,
  },
}));

export function QuickActionsHeader({ title, subtitle }: { title: string; subtitle: string }) {
  const { close, labelId } = useDrawerContext();
  const styles = useStyles();
  return (
    <header className={cx('quick-actions-header', styles.header)}>
      <div>
        <Heading tag="h3" size="lg" id={labelId}>
          {title}
        </Heading>
        <Text tag="p" size="sm">
          {subtitle}
        </Text>
      </div>
      <CloseButton onClick={close} />
    </header>
  );
}
