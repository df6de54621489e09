/*
 * Fetches the address of the MX connect page, shows it in a frame and hands the frame's messages
 * to the caller. Loading and failure take the place of the frame, so messages count only while it
 * is drawn. The listener is registered once, and an effect event lets it see the current address
 * and callback.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MxAggregationApi, type MxConnectMode } from '@/api/aggregation';
import { isMobileApp } from '@/core/bridge';
import { createApiClient } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { IFrame } from '@/ui-kit/overlays/IFrame';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { mxConnectL10n as texts } from '../../texts/mxConnectTexts';

const api = createApiClient(MxAggregationApi);

/**
 * A reply that lacks an address raises no error here; the widget checks for one itself before it
 * draws the frame.
 */
export async function fetchMxConnectUrl(mode: MxConnectMode): Promise<string> {
  const { data } = await api.requestConnectWidget$GET$v4_aggregation_mx_mode(mode, { isMobile: isMobileApp() });
  return data.url ?? '';
}

/**
 * Taken off the screen height in addition to the header. With a screen of 800 and a header of 60,
 * the frame gets 800 - 60 - 74 = 666 pixels.
 */
const BELOW_HEADER = 74;

/** On phones the frame fills the drawer below its header. */
function useFrameHeight(): number {
  const isPhone = useIsMobile();
  const [height, setHeight] = useState(600);
  useEffect(() => {
    // Sets the fixed height again, since the last measured one would otherwise stay after a change
    // from phone to wider layout.
    if (!isPhone) {
      setHeight(600);
      return;
    }
    const measure = () => {
      // A page without this header counts as having one of height 0.
      const header = document.querySelector('.velto-drawer-header')?.getBoundingClientRect().height ?? 0;
      setHeight(window.screen.height - header - BELOW_HEADER);
    };
    // Measured once at the start, because the listener runs only on a later resize.
    measure();
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, [isPhone]);
  return height;
}

export type WidgetMessage = Record<string, unknown>;

interface MxConnectWidgetProps {
  mode: MxConnectMode;
  /** While the caller works on what the widget has told. */
  loading?: boolean;
  /** Gets what the widget's own page tells, and nothing from any other. */
  onMessage?: (message: WidgetMessage) => void;
}

/** The page of the aggregation partner on which customers connect their accounts elsewhere. */
export function MxConnectWidget({ mode, loading = false, onMessage }: MxConnectWidgetProps) {
  const [url, { error, isLoading }, reload] = useAsync(() => fetchMxConnectUrl(mode));
  const frame = useRef<HTMLIFrameElement>(null);
  const height = useFrameHeight();

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    // The address is tested first, as the URL constructor throws without a valid one. Source and
    // origin must both match: another window on the same origin fails the first, and the frame
    // showing a page of another origin fails the second.
    const isOwn = Boolean(url) && source === frame.current?.contentWindow && origin === new URL(url!).origin;
    // The last test keeps out null, whose typeof is "object" too.
    if (isOwn && typeof data === 'object' && data) onMessage?.(data as WidgetMessage);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // Setting loading removes the frame, so the page in it starts afresh when loading ends.
  if (isLoading || loading) return <AggregationLoading />;
  if (error || !url) return <LoadFailure text={texts.unavailable} error={error} onRetry={reload} />;
  return (
    <>
      <h2 className="mx-verification-title m-0">
        <VisuallyHiddenText>{texts.mxAggregationTitle}</VisuallyHiddenText>
      </h2>
      <div className="mx-iframe" style={{ height }}>
        <IFrame ref={frame} id="mx-frame" url={url} title={texts.mxAggregationTitle} height={height} width="100%" scrolling disableContainerScroll />
      </div>
    </>
  );
}
