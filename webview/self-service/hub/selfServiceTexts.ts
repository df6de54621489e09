import { L10nBundle, translate } from '@/core/l10n';

/** Reads as the default until the bundle has arrived. */
const text = (name: string, value: string) => () => translate({ name, bundle: L10nBundle.SelfService }, value);

export const faqTexts = {
  external: text(
    'faq.external',
    "FAQ's have been opened in another window.  Please make sure you have disabled any popup blockers and refresh the page.",
  ),
  customerSupport: text('faq.customerSupport', 'Customer Support'),
  email: text('faq.email', 'Email'),
  demoRedirectTitle: text('faq.demo-redirect.title', 'Demo Redirect'),
  demoRedirectText: text('faq.demo-redirect.text', 'You are about to be redirected to another page'),
};

export const faqWidgetTexts = {
  header: text('faq.widget.header', 'Self Service Actions'),
  demo: text('faq.widget.demo', 'How To Demos'),
  call: text('faq.widget.call', 'Call Customer Support'),
  email: text('faq.widget.email', 'Email Customer Support'),
};

const MOST_FORMS = 21;

/** Markup, as the bank has written it; it may leave any of them empty. */
export const requestFormTexts = (): string[] =>
  Array.from({ length: MOST_FORMS }, (_, index) => text(`requestForms.item.${index}`, '')()).filter(Boolean);

export const faqContent = text('faq.content', '');
