/*
 * Lets the customer pick one of the stock avatars and stores the choice as a preference. The
 * avatars are loaded first; a click only changes local state, and nothing is written until the
 * save button runs. Saving reads the preference group before it updates it, then has the avatar
 * list fetched again, closes the form if it still shows, and puts the new id into the session
 * through an action.
 */
import { useState } from 'react';
import { useAction } from '@/core/actions';
import { getStockAvatars, PreferenceGroup, readPreferenceGroup, updatePreferenceGroup, updateProfileAvatarId, type StockAvatar } from '@/core/session';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { makeStyles } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { profileL10n } from '../profileL10n';
import { AvatarImageButton } from './AvatarImageButton';

const { profilePhotoUpdate: texts, saveBtn } = profileL10n;

const useStyles = makeStyles(({ spacing }) => ({
  pictures: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: spacing(2) },
}));

export function UpdateProfilePhotoForm({ done }: { done: () => void }) {
  const classes = useStyles();
  const updateAvatar = useAction(updateProfileAvatarId);
  const isShown = useIsShown();
  const [chosen, setChosen] = useState<StockAvatar['id']>();
  const [stock, { error }, reload] = useAsync(getStockAvatars);
  // All hooks stand above this return, because React needs them to run in the same order on each
  // render.
  if (!stock) {
    return error ? <LoadFailure inCard error={error} onRetry={reload} /> : <CircularProgress size={44} className="d-block mx-auto" />;
  }
  const { defaultAvatars = [] } = stock;
  // A click wins over the avatar marked as selected, and 0 stands in when there is neither. With
  // avatar 7 marked, it is 7 until a click on 3 makes it 3. The ?? operator lets a chosen id of 0
  // count as a choice.
  const selected = chosen ?? defaultAvatars.find((avatar) => avatar.selected)?.id ?? 0;

  const save = async () => {
    // Another device may have chosen one since, and what is stored already isn't sent.
    const stored = await readPreferenceGroup(PreferenceGroup.Avatars).then(
      () => updatePreferenceGroup(PreferenceGroup.Avatars, { defaultAvatarId: selected }),
      () => undefined,
    );
    // A failed read ends up here as undefined, with no update sent. The comparison is with
    // undefined and not a falsy test, since 0 is an id that can be saved.
    if (stored?.defaultAvatarId === undefined) {
      notifyError({ message: texts.errorMessage() });
      return;
    }
    // The list that is held still names the picture from before.
    void getStockAvatars(true).catch(() => undefined);
    // The customer may have left the form during the awaits, in which case done is not called. The
    // session and the message are still updated, as the choice has been stored.
    if (isShown()) done();
    updateAvatar(selected);
    notifySuccess({ message: texts.successMessage() });
  };
  return (
    <>
      <div className={classes.pictures}>
        {defaultAvatars.map((avatar) => (
          <AvatarImageButton key={avatar.id} avatarData={avatar} selectedAvatarId={selected} setSelectedAvatarId={setChosen} />
        ))}
      </div>
      <Divider my={4} />
      <ButtonRow>
        <AsyncButton color="callToAction" onClick={save}>
          {saveBtn()}
        </AsyncButton>
      </ButtonRow>
    </>
  );
}
