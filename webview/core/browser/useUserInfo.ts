import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { getActiveLoginId, getStartupKey } from '@/core/session/selectors';

interface SessionIdentity {
  csrfToken?: string;
  ipAddress?: string;
}

/** Who is signed in, in the form that outside services expect. */
export function useUserInfo() {
  const companyId = useSelector(getStartupKey) || 0;
  const loginId = useSelector(getActiveLoginId);
  const csrfToken = useSelector((state: RootState) => (state.session as SessionIdentity | undefined)?.csrfToken);
  const ipAddress = useSelector((state: RootState) => (state.session as SessionIdentity | undefined)?.ipAddress);
  return useMemo(
    () => ({ companyId, loginId, userId: loginId, csrfToken, ipAddress }),
    [companyId, loginId, csrfToken, ipAddress],
  );
}
