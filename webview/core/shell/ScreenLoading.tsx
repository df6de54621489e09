import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';

/** Stands in for a screen whose code is on its way. */
export function ScreenLoading() {
  return (
    <div className="text-center p-5">
      <CircularProgress size={32} />
    </div>
  );
}
