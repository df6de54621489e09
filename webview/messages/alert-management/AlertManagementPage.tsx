/*
 * Builds the page on which customers manage alerts: two tabs of alerts, the tools beside them, and
 * a button for contact preferences. It waits for its texts, then puts the tools in a right column
 * or, on a phone, above the list. The page holds the search and a refetch counter, and the context
 * hands down the means to change them, so that what stands inside can end a search or have the
 * list read again. The tabs hold which classes show and ask before something typed into an open
 * alert is lost.
 */
import { ArrowLeft, Settings2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import { AlertClass } from '@/api/alerts';
import { hasTranslations, translate, useL10nBundle } from '@/core/l10n';
import { useHistory, useLocation } from '@/core/router';
import { hasPermission, isEnabled } from '@/core/settings';
import { Button } from '@/ui-kit/buttons/Button';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Icon } from '@/ui-kit/icons/Icon';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { DrawerContext, useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { LoadingFailed } from '@/ui-kit/overlays/LoadingFailed';
import { useAskingClose } from '@/ui-kit/overlays/useAskingClose';
import { setDocumentTitle } from '@/ui-kit/pages/documentTitle';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { styleClass } from '@/ui-kit/style';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { filterToolWidgets, ProfileToolGroup } from '@/ui-kit/tools/toolWidgets';
import { AlertList } from './AlertList';
import { AlertManagementContext } from './AlertManagementContext';
import { alertManagementL10n as texts } from './alertManagementL10n';
import { ContactPreferencesDrawer } from './widgets/ContactPreferencesDrawer';
import { CreateAlertWidget } from './widgets/CreateAlertWidget';
import { QuietTimeWidget } from './widgets/QuietTimeWidget';

/**
 * Taking User out leaves all the other classes for the second tab, so a class added to AlertClass
 * shows up there without a change here.
 */
const { User, ...bankClasses } = AlertClass;
/**
 * Made once, outside the components, so renders hand on the same array and not an equal new one;
 * AlertList watches alertClasses to know when to fetch.
 */
const ownClasses: AlertClass[] = [User];
const otherClasses: AlertClass[] = Object.values(bankClasses);

const phoneTools = styleClass({ display: 'grid', gap: '0.75rem', marginBottom: '0.75rem' });
const bundles = ['ui-alerts', 'ui-alert-mgmt'];

interface AlertSearch {
  term: string;
  /**
   * The search is over, but its term is kept until nothing typed would be lost. With the term
   * 'loan' the list goes on showing the matches while isHeld is true, and gets '' once it is
   * false.
   */
  isOver?: boolean;
}

function ManageAlertsTabs({ search }: { search: AlertSearch }) {
  const [alertClasses, setAlertClasses] = useState(ownClasses);
  const drawer = useDrawerContext();
  // The outer function is React's initializer and the inner one the state: a step that does
  // nothing until leave puts a real one there.
  const [goOn, setGoOn] = useState(() => () => {});
  const { isHeld, close, hold, question } = useAskingClose(goOn);
  const leave = (next: () => void) => {
    if (!isHeld) return next();
    // Wrapped because React calls a function given to a setter as an updater: setGoOn(next) would
    // run the step now and store its result.
    setGoOn(() => next);
    close();
  };
  // The list is keyed by the first class of the tab, so a change of tab mounts a new list with no
  // open alert. The inner DrawerContext keeps the outer values except hold, which comes from this
  // component.
  return (
    <div className="manage-alerts">
      <Tabs border selected={alertClasses} onChange={(classes) => leave(() => setAlertClasses(classes))}>
        <Tab value={ownClasses} label={translate(texts.userTab)} />
        <Tab value={otherClasses} label={translate(texts.mandatoryTab)} />
      </Tabs>
      {/* Only one alert is open at a time: what was typed into it is asked for as in a drawer. */}
      <DrawerContext value={{ ...drawer, hold }}>
        <AlertList
          key={alertClasses[0]}
          alertClasses={alertClasses}
          // What is typed into an alert that the search has found would go with it.
          searchTerm={search.isOver && !isHeld ? '' : search.term}
          leave={leave}
        />
      </DrawerContext>
      {question}
    </div>
  );
}

function ContactPreferencesButton() {
  const [isOpen, setOpen] = useState(false);
  const isMobile = useIsMobile();
  // Stands after the hooks, since React needs them in the same order at each render.
  if (!hasPermission('settings.alerts.global-destinations.read')) return null;
  return (
    <>
      <Button raised block={isMobile} className="contact-preferences-btn" onClick={() => setOpen(true)}>
        <Icon icon={Settings2} className="mr-2" />
        {translate(texts.contactPreferencesBtn)}
      </Button>
      <ContactPreferencesDrawer isOpen={isOpen} done={() => setOpen(false)} />
    </>
  );
}

/** Which alerts come, where they go, and when not to disturb. */
export default function AlertManagementPage() {
  const isReady = useL10nBundle(bundles);
  const hasTexts = isReady && bundles.every(hasTranslations);
  const history = useHistory();
  const { state } = useLocation<{ returnToAlerts?: boolean } | undefined>();
  const isMobile = useIsMobile();
  // It stays when the tab changes.
  const [search, setSearch] = useState<AlertSearch>({ term: '' });
  const [refetchList, setRefetchList] = useState(0);
  // As a hook it must stand above the early returns, and it waits for the texts, without which
  // there is no title to set.
  useEffect(() => {
    if (hasTexts) setDocumentTitle(translate(texts.title));
  }, [hasTexts]);
  // The order counts: hasTexts is also false while the bundles load, and asking for it first would
  // show a failure then.
  if (!isReady) return <ScreenLoading />;
  if (!hasTexts) return <LoadingFailed />;

  const title = translate(texts.title);
  const widgets = filterToolWidgets(ProfileToolGroup.AlertSettings, [
    <CreateAlertWidget key="createAlert" />,
    isEnabled('settings.alerts.quietTime.enabled') && <QuietTimeWidget key="quietTimeSettings" />,
  ]);
  // Counts up from the latest value, so two calls in a row go from 0 to 2. AlertList watches the
  // number and fetches again when it differs.
  const triggerListRefetch = () => setRefetchList((count) => count + 1);
  // The new object has no isOver, so a search entered after endSearch takes effect again.
  const setSearchTerm = (term: string) => setSearch({ term });
  const endSearch = () => setSearch(({ term }) => ({ term, isOver: true }));
  return (
    <AlertManagementContext value={{ setSearchTerm, endSearch, refetchList, triggerListRefetch }}>
      <div className="alert-management">
        <PageHeader
          className="page-header-non-desktop"
          title={title}
          titleTag="h1"
          desktop={false}
          onBack={state?.returnToAlerts ? history.goBack : undefined}
          backText={translate(texts.back)}
        />
        {state?.returnToAlerts && !isMobile && (
          <Container>
            <LinkButton text className="back-to-alerts-btn" to="/alerts">
              <Icon icon={ArrowLeft} className="mr-2" />
              {translate(texts.back)}
            </LinkButton>
          </Container>
        )}
        <PageHeading text={title}>
          <ContactPreferencesButton />
        </PageHeading>
        <SplitLayout>
          <SplitLayout.LeftColumn>
            {isMobile && (
              <div className={phoneTools}>
                <QuickActions page="alerts-management" className="m-0">
                  {widgets}
                </QuickActions>
                <ContactPreferencesButton />
              </div>
            )}
            <ManageAlertsTabs search={search} />
          </SplitLayout.LeftColumn>
          {!isMobile && (
            <SplitLayout.RightColumn>
              <div className={tileGroup}>{widgets}</div>
            </SplitLayout.RightColumn>
          )}
        </SplitLayout>
      </div>
    </AlertManagementContext>
  );
}
