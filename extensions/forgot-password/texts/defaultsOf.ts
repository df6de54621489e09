import type { L10nText } from '../../host-contract';
import type { RecoveryBundle } from '../../recovery/steps';

/** A text as the server keeps it, under its key. */
export interface RecoveryTextDefinition extends Omit<L10nText, 'name'> {
  /** Names of the placeholders. */
  substitutionParams?: string[];
}

type Details = Partial<Omit<RecoveryTextDefinition, 'value' | 'description' | 'bundle'>>;

/** What the texts of one bundle have in common is written once. */
export const defaultsOf =
  (bundle: RecoveryBundle) =>
  (value: string, description: string, details?: Details): RecoveryTextDefinition => ({
    value,
    description,
    version: '4.13',
    bundle,
    ...details,
  });
