/*
 * Frame of the self-service pages: heading, main column and an optional side column. It loads the
 * text bundle on its own and shows a placeholder, a failure with a retry, or the content. The
 * parts come as functions because they read their texts when called, and so have to be called
 * again after the bundle has arrived.
 */
import type { ReactNode } from 'react';
import { L10nBundle, loadL10nBundle } from '@/core/l10n';
import { loadSanitizer } from '@/core/l10n/sanitize';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { makeStyles } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';

interface SelfServicePageProps {
  /** Text key. */
  title: string;
  className: string;
  /** What the bank has written. Its texts arrive after the page; these functions are asked again then. */
  content(): ReactNode;
  /**
   * Stands above the content and does not wait for the texts, so its labels may first read as
   * their defaults.
   */
  tools?(): ReactNode;
  /**
   * Its column is reserved from the start, which keeps the layout still, but stays empty until
   * loading has ended.
   */
  side?(): ReactNode;
}

const useStyles = makeStyles(({ pxToRem, spacing }) => ({
  content: {
    'overflowWrap': 'anywhere',
    '& h2': { margin: spacing(4, 0, 2), fontSize: pxToRem(20) },
    '& h3': { margin: spacing(3, 0, 1), fontSize: pxToRem(16) },
    '& p, & ul, & ol': { margin: spacing(0, 0, 2) },
    '& :is(h2, h3):first-child': { marginTop: 0 },
    '& .request-form-item a': { display: 'inline-block', padding: spacing(2, 0) },
  },
}));

async function loadTexts() {
  // They hold markup: together with its sanitizer they can show at once.
  const sanitizer = loadSanitizer().catch(() => {});
  // The sanitizer is already on its way, so the two load side by side. A sanitizer that fails is
  // passed over, while a bundle that fails rejects and brings up the retry.
  await loadL10nBundle(L10nBundle.SelfService);
  await sanitizer;
  // `useAsync` hands this on as `hasTexts`; without a value the page would keep its placeholder.
  return true;
}

export function SelfServicePage({ title, className, content, tools, side }: SelfServicePageProps) {
  const classes = useStyles();
  const [hasTexts, { error }, reload] = useAsync(loadTexts);
  const main = () => {
    if (error) return <LoadFailure text="self-service.loading-failed" onRetry={reload} />;
    if (!hasTexts) return <ListPlaceholder />;
    return (
      <Card>
        <div className={`content ${classes.content}`}>{content()}</div>
      </Card>
    );
  };
  // The side column is drawn after a failure too, so that a customer still finds the contacts
  // there.
  return (
    <div>
      <PageHeading text={title} />
      <SplitLayout className={className} mobileTitle={title}>
        <SplitLayout.LeftColumn>
          {tools?.()}
          {main()}
        </SplitLayout.LeftColumn>
        {side && <SplitLayout.RightColumn>{(hasTexts || error) && side()}</SplitLayout.RightColumn>}
      </SplitLayout>
    </div>
  );
}
