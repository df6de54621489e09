/*
 * Draws the status of an activity as an icon and words, with getStatusLook choosing icon and
 * colour for the indicator and for whoever else needs them.
 */
import { CircleAlert, CircleCheck, CircleX } from 'lucide-react';
import { ZelleActivityStatus } from '@/api/zelle';
import { codeInWords } from '@/core/l10n';
import { Icon } from '@/ui-kit/icons/Icon';
import { Text } from '@/ui-kit/text/Text';
import { statusTexts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';
import { isClosed, isFromOther } from './activityRules';

/** What waits for the customer stands out from what waits for somebody else. */
export function getStatusLook(status: string, type: string) {
  if (isClosed(status)) return { icon: CircleX, color: '#d32f2f' };
  if (status === ZelleActivityStatus.Complete) return { icon: CircleCheck, color: '#2e7d32' };
  // Whatever is neither closed nor complete ends here, a status unknown to this code included.
  // Types that come from somebody else get amber, the customer's own get blue.
  return { icon: CircleAlert, color: isFromOther(type) ? '#b26a00' : '#1976d2' };
}

export function ZelleActivityStatusIndicator({ status, type }: { status: string; type: string }) {
  // The type affects only the look; the words depend on the status alone, and a status without a
  // text of its own is put into words from its code.
  const { icon, color } = getStatusLook(status, type);
  return (
    <Text weight="bold" className="zelle-activity-status">
      <Icon icon={icon} style={{ color }} /> {statusTexts[status] ? say(statusTexts[status]) : codeInWords(status)}
    </Text>
  );
}
