import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { isEnabled, type ChallengeEnvelope } from '../host-contract';
import { CaptchaManager } from './CaptchaManager';

const captcha = new CaptchaManager();

const SIGN_IN = '/v3/auth/challenge';
const RECOVERY = ['/v4/auth/forgot-username', '/v4/auth/forgot-password', '/v4/auth/csr-password-reset'];

/** The questions whose answers need a person. */
const PROVEN = ['USER_NAME_PASSWORD', 'FORGOT_USERNAME', 'FORGOT_PASSWORD', 'CSR_PASSWORD_RESET'];

const isSignIn = (url = '') => url.endsWith(SIGN_IN);

const isWatchedRecovery = (url = '') =>
  RECOVERY.some((path) => url.endsWith(path)) && isEnabled('consumerAuthentication.recaptcha.enabled');

const showOnSignIn = () => captcha.load('.help-links', 'd-flex justify-content-center mt-5');
const showOnRecovery = () => captcha.load('.recaptcha-container', 'd-flex mt-3');

function addProof(request: InternalAxiosRequestConfig<ChallengeEnvelope>): void {
  const { url, data } = request;
  if (!data?.challenge || !PROVEN.includes(data.challenge.type) || !captcha.requireResponse()) return;
  const response = captcha.getResponse()!;
  if (isSignIn(url)) {
    // A copy: the sign-in page may send its own record again.
    const items = [...data.challenge.items, { type: 'TOKEN' as const, response }];
    request.data = { ...data, challenge: { ...data.challenge, items } };
  } else request.headers.set('recaptcha-response', response);
}

function watchRequest(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  const { method, url } = request;
  if (method === 'post' && (isSignIn(url) || isWatchedRecovery(url))) {
    try {
      addProof(request);
    } catch (error) {
      // A fault of the service must not keep anybody from signing in.
      console.warn('The CAPTCHA could not be read.', error);
    }
  }
  return request;
}

function watchAnswer(answer: AxiosResponse): AxiosResponse {
  const { method, url } = answer.config;
  // An accepted request may still be a refused password, and the next try needs a new proof.
  if (method === 'post' && (isSignIn(url) || isWatchedRecovery(url))) captcha.reset();
  // Not with the request: the page that begins anew still has its former widget then, and takes it away.
  if (method === 'get' && isWatchedRecovery(url)) showOnRecovery();
  return answer;
}

function watchFailure(failure: { config?: { url?: string }; response?: { status: number } }): Promise<never> {
  const url = failure.config?.url;
  if (isSignIn(url)) {
    if (failure.response?.status === 412) showOnSignIn();
    else captcha.removeCaptchaContainerEl();
  } else if (isWatchedRecovery(url)) showOnRecovery();
  return Promise.reject(failure);
}

/** Shows the widget where the bank wants it and sends its answer along. Returns the way to stop. */
export function installCaptchaInterceptors(): () => void {
  const { request, response } = axios.interceptors;
  const answers = response.use(watchAnswer, watchFailure);
  const requests = request.use(watchRequest);
  return () => {
    response.eject(answers);
    request.eject(requests);
  };
}
