import { velto } from '@/core/global';

export type ScreenKit = typeof import('./screenKit');
export type PageKit = typeof import('./pageKit');

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Fetches what extensions draw their screens with; until one of them opens, nobody waits for it. */
    loadScreenKit?: () => Promise<ScreenKit>;
    /** Fetches what they draw with on the application's own pages. */
    loadPageKit?: () => Promise<PageKit>;
  }
}

velto.loadScreenKit = () => import('./screenKit');
velto.loadPageKit = () => import('./pageKit');
