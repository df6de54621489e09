/*
 * Shows the primary login id from the store as a labelled fact; `useSelector` redraws it when the
 * id changes.
 */
import { useSelector } from 'react-redux';
import { getPrimaryLoginId } from '@/core/session';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { securityTexts } from './securityTexts';

export const CurrentUsername = () => (
  <Facts compact>
    <Fact label={securityTexts.username.currentUsernameLabel()} className="current-username">
      {useSelector(getPrimaryLoginId)}
    </Fact>
  </Facts>
);
