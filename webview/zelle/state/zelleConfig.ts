import { useSelector } from 'react-redux';
import { dispatch, type RootState } from '@/core/global';
import { fetchProfiles, getPrimaryProfile, type Profile } from '@/core/session';
import { ProfilePaths } from '@/profile/public';
import type { ZelleContact } from './records';
import { ZelleSelectors } from './zelleSelectors';
import { getWorksheet } from './zelleSlice';

/** What every screen of the area needs to know of the bank's settings and of the customer. */
export interface ZelleConfig {
  /** Reads the customer's profiles again. */
  fetchProfiles(this: void): void;
  /** Where e-mail addresses and phone numbers are looked after. */
  profilePath: string;
  userDestinationVerificationCodeLength: number;
  zelleRecipientNameRegex: RegExp;
  /** The account that the next payment begins with: "1002" as the profile has it, or as chosen since, "INTERNAL:1002". */
  zelleSelectedAccount?: string;
  p2pMinimumLimit: number;
  p2pMaximumLimit: number;
  isP2POutOfBandEnabled: boolean;
  activeProfileTokens: { emailAddresses: readonly ZelleContact[]; phoneNumbers: readonly ZelleContact[] };
  currentUser?: Profile;
}

const readAgain = () => dispatch(fetchProfiles());

const readInputs = (state: RootState) =>
  [
    ZelleSelectors.getUserDestinationVerificationCodeLength(state),
    ZelleSelectors.getZelleRecipientNameRegex(state),
    getWorksheet(state)?.selectedAccount ?? ZelleSelectors.getZelleSelectedAccount(state),
    ZelleSelectors.getP2PMinimumLimit(state),
    ZelleSelectors.getP2PMaximumLimit(state),
    ZelleSelectors.isP2POutOfBandEnabled(state),
    ZelleSelectors.getActiveProfileEmailAddresses(state),
    ZelleSelectors.getActiveProfilePhoneNumbers(state),
    getPrimaryProfile(state),
  ] as const;

let latest: { inputs: ReturnType<typeof readInputs>; config: ZelleConfig } | undefined;

/** The record stays the same as long as its values do, so that nobody draws anew for a change elsewhere. */
export function getZelleConfig(state: RootState): ZelleConfig {
  const inputs = readInputs(state);
  if (latest?.inputs.every((input, index) => Object.is(input, inputs[index]))) return latest.config;
  const [codeLength, nameRegex, selectedAccount, minimum, maximum, isOutOfBandOn, emailAddresses, phoneNumbers, currentUser] = inputs;
  const config: ZelleConfig = {
    fetchProfiles: readAgain,
    profilePath: ProfilePaths.Profile,
    userDestinationVerificationCodeLength: codeLength,
    zelleRecipientNameRegex: nameRegex,
    zelleSelectedAccount: selectedAccount,
    p2pMinimumLimit: minimum,
    p2pMaximumLimit: maximum,
    isP2POutOfBandEnabled: isOutOfBandOn,
    activeProfileTokens: { emailAddresses, phoneNumbers },
    currentUser,
  };
  latest = { inputs, config };
  return config;
}

export const useZelleConfig = (): ZelleConfig => useSelector(getZelleConfig);
