import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { httpClient } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ControlledDisclosures } from './ControlledDisclosures';
import { forgetDisclosures } from './fetchDisclosure';
import { useDisclosureControl } from './useDisclosureControl';

let sent: string[];
let answers: Record<string, object | undefined>;

beforeEach(() => {
  // Drops texts remembered from an earlier test, which would otherwise be shown without asking the
  // adapter.
  forgetDisclosures();
  sent = [];
  velto.NotificationService!.error = vi.fn();
  httpClient.defaults.adapter = async (config) => {
    // The last part of the address is the code, both when a text is fetched and when '/accept/a'
    // is posted to.
    const code = config.url!.split('/').at(-1)!;
    if (config.method === 'post') sent.push(code);
    else if (!answers[code]) throw new Error('offline');
    return { data: answers[code], status: 200, statusText: '', headers: {}, config };
  };
});

/**
 * With isDue false the text carries no acceptance link, as if there were nothing left to accept.
 */
const text = (usageType: string, code: string, isDue = true) => ({
  content: `Terms ${code}`,
  format: 'TEXT',
  usageType,
  links: isDue ? { disclosureAcceptance: { href: `/accept/${code}`, type: 'POST' } } : {},
});

/**
 * 'Loaded' appears once the control has the texts, even if none of them is displayed, so tests can
 * wait for it in either case.
 */
function Screen({ action, hideCheckbox }: { action: () => unknown; hideCheckbox?: boolean }) {
  const { control, handleSubmit } = useDisclosureControl();
  return (
    <>
      <ControlledDisclosures control={control} services={Object.keys(answers)} hideCheckbox={hideCheckbox} checkboxLabel="Agreed" />
      {control.disclosures && <p>Loaded</p>}
      <AsyncButton onClick={handleSubmit(action, () => sent.push('refused'))}>Confirm</AsyncButton>
    </>
  );
}

const confirm = () => userEvent.click(screen.getByRole('button', { name: 'Confirm' }));

const both = { a: text('R', 'a'), b: text('B', 'b') };

// The lists say what is logged by a confirmation before and after ticking. An optional text gives
// 'action' at first, then 'action' and 'b'; where there is no box, the second click is just a
// repeat.
it.each<[string, Record<string, object>, { hideCheckbox?: boolean }, texts: number, unticked: string[], ticked: string[]]>([
  ['an optional text', { b: text('B', 'b') }, {}, 1, ['action'], ['action', 'b']],
  ['an acknowledged text', { b: text('B', 'b', false) }, {}, 0, ['action'], ['action']],
  ['required terms beside it', both, {}, 2, ['refused'], ['action', 'a', 'b']],
  ['the same without asking', both, { hideCheckbox: true }, 2, ['action'], ['action']],
  ['a disabled text before another', { d: text('D', 'd'), v: text('V', 'v') }, {}, 1, ['action'], ['action']],
])('%s: the action runs when it may, and only then ticked terms are accepted', async (_name, given, props, texts, unticked, ticked) => {
  answers = given;
  render(<Screen action={() => void sent.push('action')} {...props} />);
  await screen.findByText('Loaded');
  expect(screen.queryAllByRole('region')).toHaveLength(texts);
  await confirm();
  // Emptying the log here lets the second confirmation be judged by itself.
  expect(sent.splice(0)).toEqual(unticked);
  expect(screen.queryAllByText('legal.accept.disclosure.warning')).toHaveLength(unticked[0] === 'refused' ? 1 : 0);

  const box = screen.queryByRole('checkbox', { name: 'Agreed' });
  if (box) await userEvent.click(box);
  await confirm();
  // Polls because the acceptances may still be under way when the click has returned.
  await expect.poll(() => sent).toEqual(ticked);
});

it('an action that fails tells why, and accepts nothing', async () => {
  answers = both;
  const failure = new Error('No funds');
  render(<Screen action={() => Promise.reject(failure)} />);
  // Ticked on purpose: both texts would be accepted if the action succeeded.
  await userEvent.click(await screen.findByRole('checkbox'));
  await confirm();
  expect(velto.NotificationService!.error).toHaveBeenCalledWith({ message: failure });
  expect(sent).toEqual([]);
});

it('nothing can be confirmed before its terms have arrived, which can be asked for again', async () => {
  // The key has to exist for the service to be requested, while its undefined value makes the
  // adapter throw.
  answers = { a: undefined };
  render(<Screen action={() => void sent.push('action')} />);
  await confirm();
  await screen.findByText('legal.loading-failed.text');
  await confirm();
  expect(sent.splice(0)).toEqual(['refused', 'refused']);
  answers.a = text('V', 'a');
  await userEvent.click(screen.getByRole('button', { name: 'common.loading-failed.btn.retry' }));
  await screen.findByRole('region');
  await confirm();
  expect(sent).toEqual(['action']);
});
