import '@/shell/extension-host/loadScreenKit';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { loadHost } from '../host-contract';
import { ReturnToLogin } from './ReturnToLogin';

let settings: Record<string, string> = {};

beforeAll(loadHost);
beforeEach(() => {
  settings = {};
  velto.getCompanyAttribute = ((key: string) => settings[key]) as typeof velto.getCompanyAttribute;
  velto.mobile = undefined;
});

const cancelUrl = { 'consumerAuthentication.cancel.url': 'https://bank.example/' };

it.each([
  ['a browser', undefined, {}, [], '/#pre-auth/login'],
  ['a browser, with a name', undefined, cancelUrl, ['a & b'], '/?username=a%20%26%20b#pre-auth/login'],
  ['a bank that sends its customers elsewhere', undefined, cancelUrl, [], 'https://bank.example/'],
  ['after a success', undefined, cancelUrl, [undefined, false], '/#pre-auth/login'],
  ['an address that is none', undefined, { 'consumerAuthentication.cancel.url': 'data:,' }, [], '/#pre-auth/login'],
  ['the native app', 'android', cancelUrl, [], '/velto:returnToNativeLogin'],
  // The app decodes the query and then the name.
  ['the native app, with a name', 'ios', cancelUrl, ['a b'], '/velto:returnToNativeLogin?username=a%2520b'],
])('%s', (_name, mobile, own, parameters, address) => {
  const assign = vi.spyOn(window.location, 'assign').mockImplementation(() => {});
  settings = own as Record<string, string>;
  velto.mobile = mobile;
  ReturnToLogin(...(parameters as [string?, boolean?]));
  expect(assign.mock.calls).toEqual([[address]]);
});
