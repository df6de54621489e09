import { velto } from '@/core/global';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Comes from the host page, which needs it while no code is there. */
    untilReachable?: () => Promise<unknown>;
  }
}

/** Loads the page anew once the bank can be reached, if that is still wanted then. */
export async function reloadPage(isWanted = () => true): Promise<void> {
  await velto.untilReachable?.();
  if (isWanted()) window.location.reload();
}
