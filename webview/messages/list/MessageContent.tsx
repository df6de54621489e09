/*
 * Frames a message with a header for its title and a body below. The caller's ref points at the
 * header, which code can focus although it is not a tab stop; this lets a screen move the focus
 * there when a message opens.
 */
import type { ReactNode, Ref } from 'react';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

interface MessageContentProps {
  /** Shown character by character. */
  title: string;
  /** The body reaches to the edges. */
  noGutters?: boolean;
  /** The header, for the focus. */
  ref?: Ref<HTMLDivElement>;
  children?: ReactNode;
}

/**
 * The header drops its outline, as it gets the focus from code and not by tabbing. Its title keeps
 * line breaks and wraps overlong words.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  block: { backgroundColor: palette.common.white },
  header: {
    padding: spacing(3, 4),
    borderLeft: `6px solid ${palette.callToAction.main}`,
    outline: 0,
    whiteSpace: 'pre-line',
    overflowWrap: 'anywhere',
  },
  body: { borderTop: `1px solid ${palette.grey.light}` },
  padded: { padding: spacing(4) },
}));

/** An open message, or the form for one. */
export function MessageContent({ title, noGutters, ref, children }: MessageContentProps) {
  const styles = useStyles();
  return (
    <div className={cx('message-content', styles.block)}>
      <div ref={ref} tabIndex={-1} className={cx('header', styles.header)}>
        <Text as="h2" size="h2" weight="light">
          {title}
        </Text>
      </div>
      <div className={cx('main-content', styles.body, !noGutters && styles.padded)}>{children}</div>
    </div>
  );
}
