import { useSelector } from 'react-redux';
import { useHistory } from '@/core/router';
import { ZellePaths } from '../paths';
import { getEnrollment } from '../state/zelleSlice';
import { ZelleTransferTokenPrompt } from '../tokens/ZelleTransferTokenPrompt';
import { flagsOf, useEnrolState } from './flow';

/** The contact is in the network through another bank: it moves only when the customer says so. */
export default function ZelleEnrollTransferToken() {
  const history = useHistory();
  const state = useEnrolState();
  const { token, oldFiName } = useSelector(getEnrollment);
  return (
    <ZelleTransferTokenPrompt
      token={token?.value}
      oldFiName={oldFiName}
      onNext={() => history.replace(ZellePaths.EnrollAccounts, state)}
      onCancel={() => history.replace(ZellePaths.EnrollTokens, flagsOf(state))}
    />
  );
}
