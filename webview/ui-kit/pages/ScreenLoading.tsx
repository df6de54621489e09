import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { keyframes, styleClass } from '@/ui-kit/style';

const appearing = keyframes({ from: { opacity: 0 } });
/** Most screens arrive sooner, and a circle that only flashes makes them look slow. */
const patient = styleClass({ animation: `${appearing} 0.2s 0.4s backwards` });

/** Stands in for a screen that is on its way. */
export function ScreenLoading() {
  return (
    <div className={`text-center p-5 ${patient}`}>
      <CircularProgress size={32} />
    </div>
  );
}
