import { translate } from '@/core/l10n';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { cx, styleClass } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ContentLoader } from './ContentLoader';
import { IFrame } from './IFrame';

interface OutsideFrameProps {
  /** Asks for the address anew each time the frame is shown; without one there is nothing to show. */
  loadUrl(): Promise<string | undefined>;
  frameId: string;
  title: string;
  errorMessage: string;
  height: number;
  className: string;
  loaderClassName?: string;
}

const loader = styleClass({ display: 'flex', flexDirection: 'column', alignItems: 'center', padding: '1.5rem 0' });

/** The page of a partner who knows more about the customer's money. */
export function OutsideFrame(props: OutsideFrameProps) {
  const { loadUrl, frameId, title, errorMessage, height, className, loaderClassName } = props;
  const [url, { isLoading }, reload] = useAsync(loadUrl);
  if (isLoading) {
    return (
      <div className={cx(loaderClassName, loader)} aria-busy>
        <ContentLoader circle width={65} />
        <ContentLoader width={200} />
        <ContentLoader width={200} />
      </div>
    );
  }
  if (!url) return <LoadFailure title={translate('common.errorBoundary.title')} text={errorMessage} onRetry={reload} />;
  return (
    <div className={className}>
      <IFrame id={frameId} title={title} url={url} height={`${height}px`} scrolling disableContainerScroll />
    </div>
  );
}
