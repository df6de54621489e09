import { lazy } from 'react';

// Apart from public.ts: whoever borrows one of them, or only a function, fetches nothing else of the area.

export const AddAccountDrawer = lazy(() => import('./components/add-account/AddAccountDrawer'));

export const CardControlsDrawer = lazy(() => import('./components/cards/CardControlsDrawer'));

/** Turns on the electronic delivery of documents. */
export const DocumentsEnrollment = lazy(() =>
  import('./documents/enrollment/DocumentsEnrollment').then(({ DocumentsEnrollment: component }) => ({ default: component })),
);
