// @vitest-environment node
import { expect, test } from 'vitest';
import { findTextKeys } from './textKeys';

// A row holds a source text and its keys in the order they are found, which toEqual compares too.
// In the 'a.days' row the key is the second argument, and the two endings of the template make two
// keys of it. Rows with an empty list show what must not count: a key with a default text, a name
// that cannot be resolved, the title of a plain HTML element, and a call that has nothing to do
// with texts.
test.each([
  ["translate('a.title')", ['a.title']],
  ["translate('ui-x:a.title', { count })", ['ui-x:a.title']],
  ["translate('a.title', 'A default')", []],
  ['translate(`a.${kind}.label`)', ['a.*.label']],
  ["translate(isOpen ? 'a.close' : 'a.open')", ['a.close', 'a.open']],
  ["const keys = { one: 'a.one', two: 'a.two' } as const; translate(keys[kind])", ['a.one', 'a.two']],
  ["const text = (key: string) => () => translate(key); text('a.title')", ['a.title']],
  ["const tag = (key: string) => [text(`${key}.more`)]; const text = (key: string) => translate(key); tag('a.tag')", ['a.tag.more']],
  ["const text = `a.${step.toLowerCase()}`; translate(`${text}.title`)", ['a.*.title']],
  [
    "const counted = (count: number, key: string) => translate(`${key}.${count === 1 ? 'one' : 'other'}`); counted(2, 'a.days')",
    ['a.days.one', 'a.days.other'],
  ],
  ["const name = item ?? 'a.title'; const item = name ?? 'a.text'; translate(item)", ['a.title', 'a.text']],
  ['<L10n name="a.title" />', ['a.title']],
  ['<L10n name={text} />', []],
  ['<FormHeader title="a.title" subText={isNew ? "a.new" : "a.old"} />', ['a.title', 'a.new', 'a.old']],
  ["const text = isSet('a.setting') ? 'a.new' : 'a.old'; <Link text={text} />", ['a.new', 'a.old']],
  ['<iframe title="a.title" />', []],
  ["const steps = [{ title: 'a.first', component: First }, { title: 'a.last', render() {} }]", ['a.first', 'a.last']],
  ["const nav = [{ title: 'nav.accounts', href: 'accounts', role: 'accounts.read' }]", ['nav.accounts']],
  ["namespaceKeys('ui-x', { title: 'a.title', count: () => 'a.count' })", ['ui-x:a.title', 'ui-x:a.count']],
  ["isEnabled('moneyMovement.enabled')", []],
])('%s', (source, keys) => {
  // The second parameter is left at its default, so the rows may hold JSX.
  expect(findTextKeys(source)).toEqual(keys);
});
