/*
 * Has the contact from the route state verified and then goes on with it marked as verified.
 */
import { Redirect } from '@/core/router';
import { ZellePaths } from '../paths';
import { ZelleVerifyDestination } from '../tokens/ZelleVerifyDestination';
import { useEnrolStep } from './flow';

/** The customer proves to own the contact. */
export default function ZelleEnrollVerifyToken() {
  const { state, goOnWith } = useEnrolStep();
  const { destination, existingEnrollment, oldFiName } = state;
  // The router's guard is passed over for customers from their settings, so a missing destination
  // has to be caught here.
  if (!destination) return <Redirect to={ZellePaths.Zelle} />;
  // Uses replace so that going back does not ask for the same proof again.
  const goOn = () => goOnWith({ destination: { ...destination, verified: true }, existingEnrollment, oldFiName }, 'replace');
  return <ZelleVerifyDestination destination={destination} onSuccess={goOn} />;
}
