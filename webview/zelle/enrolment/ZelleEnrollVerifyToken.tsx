import { getState } from '@/core/global';
import { Redirect, useHistory } from '@/core/router';
import { ZellePaths } from '../paths';
import { getEnrollment } from '../state/zelleSlice';
import { ZelleVerifyDestination } from '../tokens/ZelleVerifyDestination';
import { changeEnrollment, flagsOf, isForTag, useEnrolState } from './flow';

/** The customer proves to own the contact. */
export default function ZelleEnrollVerifyToken() {
  const history = useHistory();
  const state = useEnrolState();
  const { destination } = state;
  if (!destination) return <Redirect to={ZellePaths.Zelle} />;

  const goOn = () => {
    const verified = { ...destination, verified: true };
    const next = { ...flagsOf(state), destination: verified };
    if (isForTag(state)) {
      return history.replace(ZellePaths.CreateZelleTag, next);
    }
    changeEnrollment({ token: verified });
    const { existingEnrollment } = getEnrollment(getState());
    history.replace(existingEnrollment ? ZellePaths.EnrollTransferToken : ZellePaths.EnrollAccounts, next);
  };
  return <ZelleVerifyDestination destination={destination} onSuccess={goOn} />;
}
