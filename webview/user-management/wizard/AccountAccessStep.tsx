/*
 * Lets the access to accounts be chosen one account at a time, on a draft of the user's account
 * groups that reaches the wizard when the step button is pressed. A row reports a new access state
 * or applied custom rights through onChange, and the step writes them to the draft wherever that
 * account stands. The step also holds which account is open: other accounts are disabled
 * meanwhile, and the step can't be left by its button while custom rights are being edited.
 */
import { ChevronDown } from 'lucide-react';
import { useState, type MouseEvent } from 'react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Select } from '@/ui-kit/forms/Select';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Card } from '@/ui-kit/layout/Card';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { AccountAccessState, type SubUserAccountAccess } from '../users/accountRights';
import { CustomAccessEditor } from './CustomAccessEditor';
import { StepButton } from './StepButton';
import { useUserWizard } from './UserWizardContext';
import { withRights } from './wizardState';
import { accountAccessL10n as texts } from './wizardTexts';

const { FullAccess, CustomAccess, NoAccess } = AccountAccessState;

/**
 * The state is the value and the label its text; Select finds them by the names given in
 * fieldValue and optionLabel.
 */
const optionOf = (state: AccountAccessState) => ({ state, label: texts.accessSelectOptionLabel(state) });

const useStyles = makeStyles((theme) => ({
  // A card in a card: with large text, phones need the room for the amounts.
  card: { padding: 'clamp(0.25rem, 2vw, 1rem)' },
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(2), overflowWrap: 'anywhere' },
  name: { flex: '1 1 10rem', minWidth: 0 },
  select: { flex: '1 1 10rem', maxWidth: '16rem' },
  chevron: { '&.open svg': { transform: 'rotate(180deg)' } },
}));

interface AccountRowProps {
  account: SubUserAccountAccess;
  isOpen: boolean;
  /** Another account is being edited. */
  disabled: boolean;
  /**
   * Gets the whole account, not a part of it, as it replaces the one in the draft.
   */
  onChange(account: SubUserAccountAccess): void;
  onOpen(isOpen: boolean): void;
}

function AccountRow({ account, isOpen, disabled, onChange, onOpen }: AccountRowProps) {
  const classes = useStyles();
  // An account that stands in two groups is open in both at once, so the form's id has to come
  // from the row and not from the account.
  const formId = useUniqueId('custom-access');
  const { fullyEntitledAccountAllowed } = useUserWizard().options;
  const { accessState, accountNumber } = account;
  const name = account.nickname || account.name || '';
  const isCustom = accessState === CustomAccess;
  // What is held can always be seen, also where it is no longer offered.
  const states = [...(fullyEntitledAccountAllowed || accessState === FullAccess ? [FullAccess] : []), CustomAccess, NoAccess];
  // The current state has to be among these, or the Select would have no value to show.
  const options = states.map(optionOf);
  /** As it was before custom access was chosen, which counts once its rights are applied. */
  const [former, setFormer] = useState<SubUserAccountAccess>();
  // An emptied Select gives undefined, which the default turns into no access.
  const choose = (state: AccountAccessState = NoAccess) => {
    // Keeps the account as it was, for Cancel. Going from full to custom access keeps the full
    // one; any other choice leaves nothing to go back to.
    setFormer(state === CustomAccess ? account : undefined);
    // The draft says custom access before anything is applied. That makes the row show the editor,
    // and makes the step button wait.
    onChange({ ...account, accessState: state });
    onOpen(state === CustomAccess);
  };
  // Apply passes the edited account and Cancel passes nothing, which falls back to the former one.
  // If the editor was opened by the chevron there is no former account, so Cancel closes it and
  // the draft stays as it was.
  const close = (result = former) => {
    setFormer(undefined);
    // An account applied without a change does not touch the draft, which would otherwise count as
    // typed.
    if (result && !sameValue(result, account)) onChange(result);
    onOpen(false);
  };
  const toggle = (event: MouseEvent) => {
    // By the end of this press the button submits the form that it opens.
    event.preventDefault();
    // This path serves closed rows and open ones without custom access. An open custom row submits
    // its editor instead, which closes the row through onApply once the values are valid.
    onOpen(!isOpen);
  };
  return (
    <Card noGutters className={`user-account mb-2 ${classes.card}`}>
      <div className={classes.row}>
        <div className={classes.name}>
          <Text display="block" weight="bold">
            {name}
          </Text>
          {accountNumber && <SecondaryText>{accountNumber}</SecondaryText>}
        </div>
        <Select
          className={classes.select}
          label={texts.accessSelectLabel(name)}
          hideLabel
          options={options}
          optionLabel="label"
          fieldValue="state"
          value={options.find(({ state }) => state === accessState)}
          disabled={disabled}
          onChange={(option) => choose(option?.state)}
        />
        <IconButton
          text
          className={`${classes.chevron} ${isOpen ? 'open' : ''}`}
          aria-label={texts.toggleBtnLabel(name)}
          aria-expanded={isOpen}
          disabled={disabled}
          // What was typed counts, and what can't stay as it is keeps the account open.
          {...(isOpen && isCustom ? { type: 'submit', form: formId } : { onClick: toggle })}
        >
          <ChevronDown aria-hidden />
        </IconButton>
      </div>
      <Collapse isOpen={isOpen} unmountOnClose>
        <div className="pt-3">
          {isCustom ? (
            <CustomAccessEditor
              formId={formId}
              account={account}
              onCancel={() => close()}
              onApply={close}
            />
          ) : (
            <Text as="p">{texts.noCustomAccessLimits}</Text>
          )}
        </div>
      </Collapse>
    </Card>
  );
}

/**
 * Collects the changes of the rows and hands them to the wizard in one go. The open account is
 * held here and not in the rows, because opening one has to disable the others.
 */
export function AccountAccessStep() {
  const { user, isSaving, done } = useUserWizard();
  // Starts as the very array of the user, which the comparison for the guard relies on.
  const [groups, setGroups] = useState(user.accountGroups);
  // The id of the open account, or undefined when none is; the rows compare it strictly with their
  // own.
  const [openId, setOpenId] = useState<number | string>();
  // Compares references, not contents: change builds a new array at each call, so a choice that is
  // taken back still counts as typed.
  useTypedGuard(groups !== user.accountGroups);
  // What was not applied would be lost with the step.
  const isEditing = groups.some(({ accounts }) => accounts.some(({ id, accessState }) => id === openId && accessState === CustomAccess));
  // An account may stand in several groups, and is the same in all.
  const change = (changed: SubUserAccountAccess) =>
    setGroups((current) =>
      current.map((group) => ({
        ...group,
        accounts: group.accounts.map((account) => (sameId(account.id, changed.id) ? changed : account)),
      })),
    );
  // The groups are inert while the user is saved, so that nothing is changed after the draft was
  // handed over.
  return (
    <>
      <Text as="p">{texts.description}</Text>
      {groups.map((group) => (
        <section key={group.id} className="user-account-group mt-3" inert={isSaving}>
          <Heading tag="h3" size="h3" className="mb-2">
            {group.name}
          </Heading>
          {group.accounts.map((account) => (
            <AccountRow
              key={account.id}
              account={account}
              isOpen={openId === account.id}
              disabled={openId !== undefined && openId !== account.id}
              onChange={change}
              onOpen={(isOpen) => setOpenId(isOpen ? account.id : undefined)}
            />
          ))}
        </section>
      ))}
      <StepButton disabled={isEditing} onClick={() => done(withRights(user, { accountGroups: groups }))} />
    </>
  );
}
