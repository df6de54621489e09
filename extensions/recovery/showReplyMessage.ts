import { host, type ChallengeEnvelope } from '../host-contract';

/** Tells why the bank asks again; without a reason of its own at least that something was not right. */
export function showReplyMessage(reply: ChallengeEnvelope | undefined): void {
  const { type = 'ERROR', text } = reply?.challenge?.message ?? {};
  const notify = { ERROR: host.notifyError, WARNING: host.notifyWarning, INFO: host.notifyInfo };
  notify[type](text);
}
