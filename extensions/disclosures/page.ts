/*
 * Adds a section with a folding list of disclosures to the account grid, and numbered marks on the
 * accounts that lead to them. updateSection can be called repeatedly: it creates the section when
 * there is none, has markAccounts return the numbers in use, and rebuilds the numbered paragraphs
 * when those differ. A press on a mark comes back through openDisclosure. Whether the list is open
 * is kept in the DOM alone, as the class hidden.
 */
import { addStyles } from '../shared/addStyles';
import { providePage } from '../shared/later';
import { getAccountsState } from '../shared/pageState';
import { setMarkup } from '../shared/setMarkup';
import { createNumber, markAccounts } from './accountMarks';
import { readReferencedDisclosures, readUnreferencedDisclosures } from './dashboardDisclosures';
import styles from './disclosures.css?inline';

const referenced = readReferencedDisclosures();
const unreferenced = readUnreferencedDisclosures();
addStyles(styles);

const findList = () => document.getElementById('disclosures');

function show(isShown: boolean): void {
  findList()?.classList.toggle('hidden', !isShown);
  const button = document.getElementById('toggleDisclosures');
  if (!button) return;
  button.textContent = isShown ? 'Hide Disclosures' : 'View Disclosures';
  button.setAttribute('aria-expanded', String(isShown));
}

/**
 * The one pending timer that ends a highlight.
 */
let fading: ReturnType<typeof setTimeout>;

function openDisclosure(number: number): void {
  show(true);
  const paragraph = document.getElementById(`ref-${number}`);
  if (!paragraph) return;
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  paragraph.scrollIntoView({ behavior: isCalm ? 'auto' : 'smooth', block: 'center' });
  // Focus would otherwise scroll by itself and cut the smooth scrolling short.
  paragraph.focus({ preventScroll: true });
  // Without this, a second press on the same mark after 3 seconds would lose its highlight 1
  // second later, by the first timer.
  clearTimeout(fading);
  for (const other of document.querySelectorAll('#disclosures .focus')) other.classList.remove('focus');
  paragraph.classList.add('focus');
  fading = setTimeout(() => paragraph.classList.remove('focus'), 4000);
}

function createSection(): Element {
  const section = document.createElement('section');
  section.className = 'disclosures';
  section.innerHTML = `<button id="toggleDisclosures" type="button" class="velto-link-style" aria-controls="disclosures" aria-expanded="false">View Disclosures</button>
<div id="disclosures" class="disclosure hidden"></div>`;
  section.querySelector('button')!.addEventListener('click', () => show(Boolean(findList()?.classList.contains('hidden'))));
  return section;
}

/**
 * Numbers start at 1: a 0 would count as no number and leave the paragraph without id and mark.
 */
function createParagraph(className: string, html: string, number?: number): Element {
  const paragraph = document.createElement('p');
  paragraph.className = className;
  setMarkup(paragraph, html);
  if (number) {
    paragraph.id = `ref-${number}`;
    // Lets openDisclosure focus the paragraph without making it a stop for the Tab key.
    paragraph.tabIndex = -1;
    paragraph.prepend(createNumber(number), ' ');
  }
  return paragraph;
}

/** Brings the section in step with the accounts; changes nothing where it is. */
function updateSection(isShown: boolean): void {
  const section = document.querySelector('section.disclosures');
  if (!isShown || !getAccountsState().accounts) return section?.remove();
  const grid = document.querySelector('.split-layout-grid');
  if (!grid) return undefined;
  if (!section) grid.append(createSection());
  const list = findList();
  if (!list) return undefined;

  // Runs on every update, even when the paragraphs stay, because rows may have been redrawn
  // without marks.
  const numbers = markAccounts(referenced, openDisclosure);
  const present = [...list.querySelectorAll('.referenced-disclosure')];
  // Order counts as well: ref-2,ref-1 differs from ref-1,ref-2. Equal lists stay untouched and so
  // keep focus and highlight.
  if (present.map(({ id }) => id).join() !== numbers.map((number) => `ref-${number}`).join()) {
    for (const paragraph of present) paragraph.remove();
    list.prepend(
      ...numbers.map((number) => createParagraph('referenced-disclosure', referenced[number - 1]!.disclosure, number)),
    );
  }
  // These don't depend on the accounts, so they are added once and stay behind the numbered ones.
  if (!list.querySelector('.unref-disclosure')) {
    list.append(...unreferenced.map((text) => createParagraph('unref-disclosure', text)));
  }
  return undefined;
}

providePage('disclosures', updateSection);
