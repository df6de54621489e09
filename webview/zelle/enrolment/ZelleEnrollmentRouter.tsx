/*
 * Picks the enrolment page for the current path and checks that the customer may be there. Each
 * step names its page and, where needed, a guard over the stored enrolment and the route state.
 * Those who have already joined are sent to the Zelle start page, and those whose guard fails to
 * the success page or the beginning. Additions from the settings skip both checks, so the pages
 * have to cope with missing state themselves.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { Redirect, useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ZellePaths } from '../paths';
import type { ZelleEnrollment } from '../state/records';
import { getEnrollment } from '../state/zelleSlice';
import { isSettingsAddition, useEnrolState, type EnrolState } from './flow';

interface Step {
  component: ComponentType<{ zelleEntryPointUrl: string }>;
  /** What must have been done before; always so for customers who come from their settings. */
  guard?: (enrollment: ZelleEnrollment, state: EnrolState) => unknown;
}

/**
 * The span in which joining can be worked on: from accepting the terms until the request has
 * succeeded.
 */
const isOpen = ({ termsAccepted, enrollmentComplete }: ZelleEnrollment) => termsAccepted && !enrollmentComplete;

const steps: Record<string, Step> = {
  [ZellePaths.EnrollTerms]: {
    component: lazyPage(() => import('./ZelleEnrollTerms')),
    guard: ({ enrollmentComplete }) => !enrollmentComplete,
  },
  [ZellePaths.CreateZelleTag]: {
    component: lazyPage(() => import('./ZelleCreateTag')),
    // The destination is read from the route state, so opening the address directly leads back to
    // the beginning.
    guard: (enrollment, { destination }) => isOpen(enrollment) && destination,
  },
  [ZellePaths.EnrollAccounts]: {
    component: lazyPage(() => import('./ZelleEnrollAccounts')),
    // Here the token must be in the stored enrolment, since that is what the join sends.
    guard: (enrollment) => isOpen(enrollment) && enrollment.token,
  },
  [ZellePaths.EnrollTokens]: { component: lazyPage(() => import('./ZelleEnrollTokens')), guard: isOpen },
  [ZellePaths.EnrollTransferToken]: {
    component: lazyPage(() => import('./ZelleEnrollTransferToken')),
    guard: (enrollment) => isOpen(enrollment) && enrollment.existingEnrollment,
  },
  [ZellePaths.EnrollPendingTokenActivity]: {
    component: lazyPage(() => import('./ZellePendingTokenActivity')),
    guard: (enrollment, { pendingActivityToken, token }) => isOpen(enrollment) && pendingActivityToken && token,
  },
  [ZellePaths.EnrollVerifyToken]: {
    component: lazyPage(() => import('./ZelleEnrollVerifyToken')),
    guard: (enrollment, { destination }) => isOpen(enrollment) && destination,
  },
  [ZellePaths.EnrollSuccess]: {
    component: lazyPage(() => import('./ZelleEnrollSuccess')),
    // The reverse of the other guards: the join has to store its completion before it comes here.
    guard: ({ enrollmentComplete }) => enrollmentComplete,
  },
  [ZellePaths.EnrollError]: {
    component: lazyPage(() => import('./ZelleEnrollmentError')),
    guard: ({ enrollmentComplete }) => !enrollmentComplete,
  },
  [ZellePaths.AddToken]: { component: lazyPage(() => import('../tokens/ZelleAddToken')), guard: isOpen },
  [ZellePaths.ZelleTagFeatureIntro]: { component: lazyPage(() => import('./ZelleTagFeatureIntro')) },
};

/**
 * Has no guard and serves every path not listed above. A redirect to the beginning therefore ends
 * here and cannot go round in circles.
 */
const start: Step = { component: lazyPage(() => import('./ZelleOnboarding')) };

/** The steps of joining the network. */
export default function ZelleEnrollmentRouter({ zelleEntryPointUrl }: { zelleEntryPointUrl: string }) {
  const { pathname, search, key } = useLocation();
  const state = useEnrolState();
  const enrollment = useSelector(getEnrollment);
  const comesFromSettings = isSettingsAddition(state);
  if (enrollment.enrolled && !comesFromSettings) {
    // As it stands in the address, so that it means the same there.
    const [goBack = ''] = /[?&]goBack=[^&]+/.exec(search) ?? [];
    // Only goBack is carried over, and its sign is made to fit the start of a query:
    // "?a=1&goBack=x" gives "&goBack=x" and then "?goBack=x". Without goBack nothing is appended.
    return <Redirect to={`${ZellePaths.Zelle}${goBack.replace('&', '?')}`} />;
  }
  const { component: Component, guard } = steps[pathname] ?? start;
  if (guard && !comesFromSettings && !guard(enrollment, state)) {
    // A complete enrolment passes the guard of the success page, so neither target redirects
    // again.
    return <Redirect to={enrollment.enrollmentComplete ? ZellePaths.EnrollSuccess : ZellePaths.Enroll} />;
  }
  // The location's key mounts the page afresh on each navigation, so choices and answers held in
  // its state do not carry over to another visit.
  return <Component key={key} zelleEntryPointUrl={zelleEntryPointUrl} />;
}
