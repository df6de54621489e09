/*
 * Gathers the session's identifiers from the store into one object.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getActiveLoginId, getCsrfToken, getIpAddress, getStartupKey } from '@/core/session/selectors';

/** Who is signed in, in the form that outside services expect. */
export function useUserInfo() {
  const companyId = useSelector(getStartupKey) || 0;
  const loginId = useSelector(getActiveLoginId);
  const csrfToken = useSelector(getCsrfToken);
  const ipAddress = useSelector(getIpAddress);
  // The object stays the same until one of the four values changes, so it can serve as an effect's
  // dependency.
  return useMemo(
    () => ({ companyId, loginId, userId: loginId, csrfToken, ipAddress }),
    [companyId, loginId, csrfToken, ipAddress],
  );
}
