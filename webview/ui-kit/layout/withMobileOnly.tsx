import type { ComponentType } from 'react';
import { isMobileApp } from '@/core/bridge';

/** The component inside the native app, nothing in a browser. */
export function withMobileOnly<Props extends object>(Component: ComponentType<Props>) {
  return function MobileOnly(props: Props) {
    return isMobileApp() ? <Component {...props} /> : null;
  };
}
