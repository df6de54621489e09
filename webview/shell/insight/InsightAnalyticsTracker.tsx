/*
 * Sends one description of the visit per session value, then a report for each page shown. Page
 * reports wait for insightData, which is set only once the description has been sent, so the
 * server hears of the visitor first. Without a base address nothing is sent.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useSystemSetting, useUserInfo } from '@/core/browser';
import { getState } from '@/core/global';
import { sendTrackingInitData, sendTrackingRouteInfo } from '@/core/insight/insightServer';
import { describeUserAgent, withoutSecrets } from '@/core/insight/trackingRecords';
import { useLocation } from '@/core/router';
import { getSession } from '@/core/session';

const now = () => new Date().toISOString();

function buildTrackingInitPayload(insightData: object, sessionData: unknown, ipAddress: unknown) {
  const { language, cookieEnabled, userAgent, platform } = navigator;
  return {
    timeStamp: now(),
    insightData,
    userAgentData: { ...describeUserAgent(userAgent), platform },
    sessionData,
    ipAddress,
    language,
    cookies: cookieEnabled,
    screenResolution: { width: document.body.clientWidth, height: document.body.clientHeight },
  };
}

/** Tells the bank's own campaign server who visits, and which pages; whether it arrives is none of the customer's business. */
export function InsightAnalyticsTracker() {
  const base = useSystemSetting('header.banner.ads.base.url');
  const { ipAddress, ...user } = useUserInfo();
  const session = useSelector(getSession);
  const { pathname, search } = useLocation();
  const [insightData, setInsightData] = useState<object>();
  const sentQuery = useRef('');

  // As an effect event this reads the latest user and address without making them reasons to send
  // again; only a new session does that.
  const describeVisit = useEffectEvent(async (isLeft: () => boolean) => {
    if (!base) return;
    const { device } = getState() as { device?: { fingerprint?: string } };
    const visitor = { visitorId: device?.fingerprint, host: window.location.host, referrer: document.referrer, ...user };
    await sendTrackingInitData(base, buildTrackingInitPayload(visitor, session, ipAddress));
    // If the session changed or the component was unmounted during the request, the outdated
    // visitor is not stored.
    if (!isLeft()) setInsightData(visitor);
  });
  useEffect(() => {
    let isLeft = false;
    // A failure is swallowed; on the first visit insightData then stays undefined and no pages are
    // reported.
    describeVisit(() => isLeft).catch(() => {});
    return () => {
      isLeft = true;
    };
  }, [session]);

  const reportPage = useEffectEvent(() => {
    if (!base || !insightData) return;
    const query = withoutSecrets(search);
    const qs = query === sentQuery.current ? '' : query;
    sentQuery.current = qs;
    sendTrackingRouteInfo(base, { timeStamp: now(), insightData, ipAddress, pathname, qs }).catch(() => {});
  });
  // Depending on insightData reports the page already open when the description has gone out. A
  // change of the query alone triggers no report.
  useEffect(() => reportPage(), [pathname, insightData]);
  return null;
}
