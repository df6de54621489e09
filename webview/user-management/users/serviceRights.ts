/*
 * Turns the server's service groups into the lists that the screens show and edit, and merges the
 * edits back into the server's own groups. On the way in, each service's access list is joined
 * into one text; on the way back, that text is compared with the server's list joined in the same
 * way, and the list is replaced only where the two differ. The right to manage users travels
 * beside the lists as isAdmin. Groups are matched by l10nKey and services by id, so an edit must
 * leave both alone.
 */
import type { ServerServiceGroup, ServerUserService } from '@/api/user-management';
import { sameId } from '@/ui-kit/forms/sameId';
import { FULL_ACCESS } from './accountRights';
import { compareBy } from './compareBy';

export const ADMIN_SERVICE_GROUP_KEY = 'user-mgmt.services.admin';
export const USER_MANAGEMENT_SERVICE = 'settings.usermanagement';

export interface SubUserService extends Pick<ServerUserService, 'id' | 'name' | 'displayOrder'> {
  displayName: string;
  availablePermissions: string[];
  /** All that is held, in one text. */
  access: string;
}

export interface SubUserServiceGroup extends Omit<ServerServiceGroup, 'services'> {
  id: string;
  displayName: string;
  services: SubUserService[];
}

interface HeldServices {
  serviceGroups: SubUserServiceGroup[];
  isAdmin: boolean;
}

/**
 * Both sorts work on arrays newly made by map and filter, so the caller's order stays as it is.
 * Groups left without services drop out.
 */
const sortGroups = (groups: readonly SubUserServiceGroup[], isShown: (service: SubUserService) => boolean) =>
  groups
    .map((group) => ({
      ...group,
      services: group.services.filter(isShown).sort(compareBy(({ displayOrder }) => displayOrder)),
    }))
    .filter(({ services }) => services.length > 0)
    .sort(compareBy(({ displayOrder }) => displayOrder));

export const sortServiceGroups = (groups: readonly SubUserServiceGroup[] = []) => sortGroups(groups, () => true);

/** Only what the user may use. */
export const sortServiceGroupsForDisplay = (groups: readonly SubUserServiceGroup[] = []) =>
  sortGroups(groups, ({ access }) => Boolean(access));

/**
 * A list of READ and UPDATE becomes "READ,UPDATE"; a missing or empty list becomes the empty text,
 * which counts as holding nothing.
 */
const heldAccess = ({ access = [] }: ServerUserService) => access.join(',');

const isAdminService = (group: ServerServiceGroup, service: ServerUserService) =>
  group.l10nKey === ADMIN_SERVICE_GROUP_KEY && service.name === USER_MANAGEMENT_SERVICE;

/** Nobody is offered a service of the administration, but who holds one can lose it. Managing users has its own switch. */
const isListed = (group: ServerServiceGroup, service: ServerUserService) =>
  group.l10nKey !== ADMIN_SERVICE_GROUP_KEY ||
  (heldAccess(service) !== '' && !(isAdminService(group, service) && service.access?.includes(FULL_ACCESS)));

/**
 * Services of the administration group get no available permissions, so a held one is listed with
 * nothing to choose. What is filtered out here is not lost on saving, because toWireServiceGroups
 * passes on services that it cannot find in the edited lists.
 */
export const toSubUserServiceGroups = (groups: readonly ServerServiceGroup[] = []): SubUserServiceGroup[] =>
  sortServiceGroups(
    groups.map((group) => ({
      ...group,
      id: group.l10nKey,
      displayName: group.l10nKey,
      services: (group.services ?? [])
        .filter((service) => isListed(group, service))
        .map((service) => ({
          id: service.id,
          name: service.name,
          displayOrder: service.displayOrder,
          displayName: service.l10nKey ?? '',
          availablePermissions: (group.l10nKey !== ADMIN_SERVICE_GROUP_KEY && service.availablePermissions) || [],
          access: heldAccess(service),
        })),
    })),
  );

/**
 * Gives undefined where the business has no such service, which rightsOf reads as not being able
 * to make administrators.
 */
export const findAdminService = (groups: readonly ServerServiceGroup[] = []) =>
  groups.flatMap((group) => (group.services ?? []).filter((service) => isAdminService(group, service)))[0];

/** The server's services without those of its administration group: of that, nobody is offered more than managing users. */
export const withShownServices = (groups: readonly ServerServiceGroup[] = []): ServerServiceGroup[] =>
  groups.map((group) => {
    if (group.l10nKey !== ADMIN_SERVICE_GROUP_KEY) return group;
    const isShown = (service: ServerUserService) => isAdminService(group, service) && service.access?.includes(FULL_ACCESS);
    // The services stay in the list with empty access, so findAdminService still finds the one for
    // managing users and a copy can be given it.
    return { ...group, services: group.services?.map((service) => ({ ...service, access: isShown(service) ? [FULL_ACCESS] : [] })) };
  });

export function toWireServiceGroups(user: HeldServices, groups: readonly ServerServiceGroup[] = []): ServerServiceGroup[] {
  const wasAdmin = Boolean(findAdminService(groups)?.access?.includes(FULL_ACCESS));
  return groups.map((group) => {
    const edited = user.serviceGroups.find(({ id }) => id === group.l10nKey);
    const toWire = (service: ServerUserService): ServerUserService => {
      // The switch counts only when it was moved. A user who holds just READ here was no
      // administrator, so with isAdmin still false the service goes on to the comparison of texts
      // below and READ is kept.
      if (isAdminService(group, service) && user.isAdmin !== wasAdmin) {
        return { ...service, access: user.isAdmin ? [FULL_ACCESS] : [] };
      }
      const access = edited?.services.find(({ id }) => sameId(id, service.id))?.access;
      // Undefined means that the screen never listed the service. The text is never split again:
      // an untouched "READ,UPDATE" returns the server's own two entries, while a changed text goes
      // out as a single entry, and an empty one as an empty list.
      return access === undefined || access === heldAccess(service) ? service : { ...service, access: access ? [access] : [] };
    };
    return { l10nKey: group.l10nKey, displayOrder: group.displayOrder, services: (group.services ?? []).map(toWire) };
  });
}
