/*
 * Tests the template form's schema by the paths of the fields it rejects. Each case starts from a
 * complete template and changes only the fields it is about.
 */
import { expect, test } from 'vitest';
import { emptyWireTemplate, getWireTemplateSchema, type WireTemplateValues } from './wireTemplate';

const complete = { name: 'Furniture', sourceAccount: { id: 'INTERNAL:1001' }, endpoint: { id: 'EXTERNAL:10' } };

/**
 * With abortEarly off, validation gathers all failures in `inner` instead of stopping at the
 * first. Valid values leave `failure` undefined, which gives an empty list.
 */
async function errorsOf(fields: Partial<WireTemplateValues>): Promise<string[]> {
  const values = { ...emptyWireTemplate, ...complete, ...fields };
  const failure = await getWireTemplateSchema().validate(values, { abortEarly: false }).then(() => undefined, (error: any) => error);
  return (failure?.inner ?? []).map(({ path }: { path: string }) => path);
}

// With only memo4 filled, the three lines above it each fail on their own. The overlong line has
// 36 characters, one more than MEMO_LENGTH.
test.each<[string, Partial<WireTemplateValues>, string[]]>([
  ['a complete one', {}, []],
  ['one made from a wire', { name: '' }, ['name']],
  ['no parties', { sourceAccount: { id: '' }, endpoint: { id: '' } }, ['sourceAccount.id', 'endpoint.id']],
  ['an emptied amount', { maxAmount: null }, []],
  ['the largest amount', { maxAmount: 999_999_999.99 }, []],
  ['a cent more', { maxAmount: 1_000_000_000 }, ['maxAmount']],
  ['only the last line', { memo4: 'DEF' }, ['memo1', 'memo2', 'memo3']],
  ['only the first line', { memo1: 'ABC' }, []],
  ['a line too long', { memo1: 'x'.repeat(36) }, ['memo1']],
])('%s', async (_name, fields, expected) => {
  expect((await errorsOf(fields)).sort()).toEqual(expected.sort());
});
