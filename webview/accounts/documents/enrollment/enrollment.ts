/*
 * Holds the rules of an enrolment apart from the components: who can be enrolled, who is ticked at
 * first, what is sent and how the answer is read. The same eligible list runs through these steps,
 * and sortOutcome needs it with the preferences from before the save. Ids are compared with
 * sameId, because form values may be strings as well as numbers.
 */
import { DeliveryPreference } from '@/api/accounts';
import type { EdocAccountOutcome, EdocAccountPreference, EdocPreferenceGroup, EdocPreferenceUpdate } from '@/api/edocs';
import { sameId } from '@/ui-kit/forms/sameId';
import { preferenceAfterSave } from '../../services/documentPreferenceServices';
import { EdocRouteType, typeOfRoute } from '../documentTypes';

/** The accounts that can still be enrolled this way. */
export function getEligibleAccounts(route: EdocRouteType, group: EdocPreferenceGroup | undefined): EdocAccountPreference[] {
  // An account on Both can go paperless but is not offered for statements, and one on Paper the
  // other way round.
  const needed = route === EdocRouteType.GoPaperless ? DeliveryPreference.Both : DeliveryPreference.Paper;
  // A missing group gives an empty list. Accounts without any available preference are left out,
  // as there is nothing to switch them to.
  return (group?.accounts ?? []).filter(
    ({ preference, availablePreferences }) => preference === needed && Boolean(availablePreferences?.length),
  );
}

export interface EnrollmentValues {
  accounts: (number | string)[];
  /** Holds "ELECTRONIC" once the box is ticked. */
  taxPreference: string[];
}

/** Only accounts on offer are ever chosen: another one would be changed unseen. */
export function getChosenAtFirst(
  eligible: readonly EdocAccountPreference[],
  currentAccountId: number | undefined,
  isEverythingSelected: boolean,
): number[] {
  // With accounts 4, 5 and 6 on offer and 5 in view, the result is [5]; with 9 in view it is []. A
  // single account on offer is ticked in any case.
  const isChosen = ({ userAccountId }: EdocAccountPreference) =>
    eligible.length === 1 || isEverythingSelected || sameId(userAccountId, currentAccountId);
  return eligible.filter(isChosen).map(({ userAccountId }) => userAccountId);
}

/** Giving up paper has terms of its own, so an enrolment keeps it where it can. */
function choosePreference(route: EdocRouteType, { availablePreferences }: EdocAccountPreference): DeliveryPreference {
  // An account that may have Both gets Both for statements, but Electronic when going paperless.
  // Where Both is not available, the result is Electronic on each route.
  const keepsPaper = route !== EdocRouteType.GoPaperless && availablePreferences?.includes(DeliveryPreference.Both);
  return keepsPaper ? DeliveryPreference.Both : DeliveryPreference.Electronic;
}

export function buildEnrollment(
  route: EdocRouteType,
  eligible: readonly EdocAccountPreference[],
  chosen: EnrollmentValues['accounts'],
  code: string | undefined,
): EdocPreferenceUpdate {
  const electronicDocumentType = typeOfRoute(route);
  if (route === EdocRouteType.Tax) return { electronicDocumentType, taxPreference: DeliveryPreference.Electronic, code };
  // Built from the eligible accounts and not from the chosen ids, so an id that is not on offer is
  // dropped and each account is sent once per eligible entry.
  return {
    electronicDocumentType,
    accounts: eligible
      .filter(({ userAccountId }) => chosen.some((id) => sameId(id, userAccountId)))
      .map((account) => ({
        userAccountId: account.userAccountId,
        preference: choosePreference(route, account),
        hidden: account.hidden,
      })),
    code,
  };
}

/** Tells the accounts that the bank has enrolled from those that it could not. */
export function sortOutcome(
  route: EdocRouteType,
  eligible: readonly EdocAccountPreference[],
  outcome: readonly EdocAccountOutcome[] = [],
) {
  const known = outcome.flatMap((entry) => {
    const before = eligible.find(({ userAccountId }) => sameId(userAccountId, entry.userAccountId ?? entry.id));
    const preference = preferenceAfterSave(entry, typeOfRoute(route));
    // An account that went from Paper to Both counts as updated; one still on Paper, or with no
    // known preference, counts as failed. Entries that were not eligible appear in neither list.
    return before ? [{ account: entry, isUpdated: preference !== undefined && preference !== before.preference }] : [];
  });
  return {
    updated: known.filter(({ isUpdated }) => isUpdated).map(({ account }) => account),
    failed: known.filter(({ isUpdated }) => !isUpdated).map(({ account }) => account),
  };
}
