import { velto } from '@/core/global';

export type ScreenKit = typeof import('./screenKit');

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Fetches what extensions draw their screens with; until one of them opens, nobody waits for it. */
    loadScreenKit?: () => Promise<ScreenKit>;
  }
}

velto.loadScreenKit = () => import('./screenKit');
