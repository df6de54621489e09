import { useEffect, useRef, useState } from 'react';
import { surveyAddress } from './surveyAddress';

/** The survey of an outside service, which says by messages how it goes. */
export function SurveyPage() {
  // Passing the function itself computes the address on the first render only, so later renders
  // keep the same frame source.
  const [address] = useState(surveyAddress);
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    if (!address) return undefined;
    const { origin: surveyOrigin } = new URL(address);
    // Other windows can post messages here too, so one counts only if both its origin and its
    // sending window are the survey frame's. "Redirect-1" then leads to the accounts page.
    const receive = ({ data, origin, source }: MessageEvent) => {
      if (origin !== surveyOrigin || !source || source !== frame.current?.contentWindow) return;
      if (data === 'Survey Validation Error') window.scrollTo({ top: 0, left: 0, behavior: 'smooth' });
      if (data === 'Redirect-1') location.hash = '#accounts';
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [address]);

  return (
    <div className="surveyWrapper" style={{ height: '80vh' }}>
      <iframe
        ref={frame}
        title="Quorvan: Feedback"
        src={address}
        width="100%"
        height="100%"
        style={{ display: 'block', border: 0 }}
      />
    </div>
  );
}
