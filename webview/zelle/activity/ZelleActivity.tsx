/*
 * Shows the activity under three tabs, each with a list of pending entries above a list of
 * complete ones. The tab is part of each list's key, so a switch mounts both lists afresh and no
 * state of the previous tab carries over.
 */
import { useState } from 'react';
import { ZelleActivityTab } from '@/api/zelle';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { activityTexts as texts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';
import { ZelleActivityList } from './ZelleActivityList';

/** What was paid and asked for, the pending first. */
export function ZelleActivity() {
  // Held only here, so whoever leaves the screen and returns begins with all entries again.
  const [tab, setTab] = useState<ZelleActivityTab>(ZelleActivityTab.All);
  return (
    <ZelleStepContainer className="zelle-activity" title={texts.title} backUrl={ZellePaths.Zelle} hideActions>
      <Tabs selected={tab} onChange={setTab} fullWidth>
        <Tab value={ZelleActivityTab.All} label={say(texts.all)} />
        <Tab value={ZelleActivityTab.Payments} label={say(texts.payments)} />
        <Tab value={ZelleActivityTab.Requests} label={say(texts.requests)} />
      </Tabs>
      <ZelleActivityList key={`${tab} pending`} tab={tab} status="pending" />
      <ZelleActivityList key={`${tab} complete`} tab={tab} status="complete" />
    </ZelleStepContainer>
  );
}
