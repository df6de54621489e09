import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

/** The latest one: it counts for the next visit to the page too. */
let enrollmentToken: string | undefined;

function takeToken(response: AxiosResponse<{ csrfToken?: string } | undefined>) {
  enrollmentToken = response.data?.csrfToken || enrollmentToken;
  return response;
}

/** The client also asks other hosts, which must not see the token. */
function sendToken(request: InternalAxiosRequestConfig) {
  if (enrollmentToken && request.url?.startsWith('/v3/self-enrollment/')) {
    request.headers.set('X-Velto-SelfEnrollment', enrollmentToken);
  }
  return request;
}

/** The bank knows an enrolment by the latest token that any of its replies held. Returns the way to stop. */
export function keepEnrollmentToken(): () => void {
  const { request, response } = axios.interceptors;
  const taker = response.use(takeToken);
  const sender = request.use(sendToken);
  return () => {
    response.eject(taker);
    request.eject(sender);
  };
}
