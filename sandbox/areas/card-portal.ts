/*
 * Hands a customer over to an outside card site by a form post with a `SAMLResponse` field.
 * `signOnTo` answers with the address and the fields for a client that posts by itself, and
 * `signOnPage` wraps that same answer in a page.
 */
import { defineArea, refuse, Reply, type SandboxRequest } from '../area';
import { findAccount } from '../data/accounts';

/**
 * Base64 has no quotes or angle brackets, so the value fits into the attribute of the page below
 * without escaping.
 */
const assertionFor = (id: string) => Buffer.from(`<Response><Subject>${id}</Subject></Response>`).toString('base64');

const signOnTo = (portal: string) => ({ world, params, outside }: SandboxRequest) => {
  const account = findAccount(world, params.id);
  if (!account) return refuse(404, 'We couldn’t find this account.');
  return { url: `${outside}/${portal}`, fields: { SAMLResponse: assertionFor(String(account.id)) } };
};

/** A page that posts the same by itself. */
const signOnPage = (portal: string) => (request: SandboxRequest) => {
  const answer = signOnTo(portal)(request);
  // A refusal is a `Reply` already and goes out as it is; past this line the answer surely has
  // `url` and `fields`.
  if (answer instanceof Reply) return answer;
  return new Reply(
    200,
    `<!doctype html><html lang="en"><meta charset="utf-8"><title>One moment</title><p>One moment …</p>
<form method="post" action="${answer.url}"><input type="hidden" name="SAMLResponse" value="${answer.fields.SAMLResponse}"></form>
<script>document.forms[0].submit()</script></html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );
};

/** Signing on to the companies that look after the bank's cards; these paths have no version. */
export default defineArea({
  routes: {
    'GET /ssode/:id': signOnTo('card-portal'),
    'GET /ssodehtml/:id': signOnPage('card-portal'),
    'GET /ssotlphtml/:id': signOnPage('rewards'),
  },
});
