import { registerExtension, type ExtensionContext } from '../host-contract';

/** What a rule reads of a change: the node whose children came or went. */
export interface PageChange {
  target: Node;
}

/** A change that an extension makes to the application's pages from outside. */
export interface PageWatcherRule {
  eventName: string;
  /** Says what the rule is meant for; what keeps its patch from running again is the mark that the patch leaves. */
  callOncePerPage: boolean;
  /** `route` is the address without its leading slash. Called for every navigation, too, for rules that keep state. */
  isTargetPage: (route: string, isNavigation: boolean) => boolean;
  /** Asked at every change of the page: false once the patch is in place, or it would answer its own changes for ever. */
  filter: (change: PageChange) => boolean;
  eventCallback: (change: PageChange, context: ExtensionContext) => void;
}

/** None before the first page has been drawn. */
let lastRoute: string | undefined;
let isRegistered = false;

function look(rule: PageWatcherRule, context: ExtensionContext, change: PageChange): void {
  if (lastRoute === undefined || !rule.isTargetPage(lastRoute, false)) return;
  if (rule.filter(change)) rule.eventCallback(change, context);
}

export function observeBodyMutations(rule: PageWatcherRule, context: ExtensionContext): void {
  new MutationObserver((changes) => changes.forEach((change) => look(rule, context, change))).observe(document.body, {
    childList: true,
    subtree: true,
  });
}

/** A page that was drawn at one stroke has changed for the last time when the navigation is told. */
function arrive(rule: PageWatcherRule, context: ExtensionContext, route: string): void {
  lastRoute = route;
  rule.isTargetPage(route, true);
  look(rule, context, { target: document.body });
}

export function watchNavigation(rule: PageWatcherRule, context: ExtensionContext): void {
  context.eventService.addEventListener('navigation', (route: string) => arrive(rule, context, route));
}

/** Registers the bundle. `route` is the page in view, for a bundle that comes when pages are being shown already. */
export function registerPageWatcher(rule: PageWatcherRule, route?: string): void {
  if (isRegistered) return;
  isRegistered = true;
  registerExtension({
    init(context, done) {
      observeBodyMutations(rule, context);
      watchNavigation(rule, context);
      if (route !== undefined) arrive(rule, context, route);
      done();
    },
  });
}
