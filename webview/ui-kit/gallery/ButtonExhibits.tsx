/*
 * Shows the buttons of the kit in their variants, followed by menus and a search field that can be
 * tried out. The tables at the top are crossed with each other to draw the plain buttons. The rest
 * runs on local state: a timer ends the loading button's work, both menus report into one status
 * text, and the search text filters the cities at each render.
 */
import { Download, Pencil, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Button } from '@/ui-kit/buttons/Button';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Link } from '@/ui-kit/buttons/Link';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { Icon } from '@/ui-kit/icons/Icon';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import { Exhibit } from './Exhibit';
import { cities } from './galleryData';

/**
 * Each kind below is drawn once in each of these colours and once disabled: four kinds with five
 * buttons make twenty.
 */
const colors = [
  { color: 'callToAction', label: 'Call to action' },
  { color: 'primary', label: 'Primary' },
  { color: 'secondary', label: 'Secondary' },
  { color: 'default', label: 'Default' },
];

/**
 * The `id` is what comes back on a click and is shown as the choice, so "Edit" is reported as
 * `edit`.
 */
const menu = [
  { id: 'edit', text: 'Edit', icon: <Icon icon={Pencil} /> },
  { id: 'export', text: 'Export', icon: <Icon icon={Download} /> },
  { id: 'delete', text: 'Delete', icon: <Icon icon={Trash2} />, disabled: true },
];

/**
 * The props are spread onto the button as they are; the empty object gives the look without any
 * variant.
 */
const kinds = [
  { title: 'Buttons', props: {} },
  { title: 'Outlined', props: { outlined: true } },
  { title: 'Raised', props: { raised: true } },
  { title: 'Text', props: { text: true } },
];

export function ButtonExhibits() {
  const [isLoading, setLoading] = useState(false);
  // Shared by both menus, so the later choice replaces the earlier one. While it is empty the
  // status element stays on the page without text, which lets a screen reader announce the change.
  const [chosen, setChosen] = useState('');
  const [search, setSearch] = useState('');
  // Both sides are put in lower case, so "DAY" finds "Dayton". An empty search is part of every
  // name and keeps the whole list.
  const found = cities.filter((city) => city.toLowerCase().includes(search.toLowerCase()));

  // Nothing is sent: the loading state simply ends after 2000 milliseconds.
  const work = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 2000);
  };

  return (
    <>
      {kinds.map(({ title, props }) => (
        <Exhibit key={title} title={title} row>
          {colors.map(({ color, label }) => (
            <Button key={color} {...props} color={color}>
              {label}
            </Button>
          ))}
          <Button {...props} disabled>
            Disabled
          </Button>
        </Exhibit>
      ))}
      <Exhibit title="Buttons for a purpose" row>
        <AsyncButton color="callToAction" isLoading={isLoading} onClick={work}>
          Work for two seconds
        </AsyncButton>
        <DangerButton>Delete</DangerButton>
        <DangerButton outlined>Remove</DangerButton>
        <IconButton aria-label="Edit">
          <Icon icon={Pencil} />
        </IconButton>
        <CloseButton />
        <LinkButton outlined to="/gallery">
          A button that leads on
        </LinkButton>
        <Link to="/gallery">A link inside</Link>
        <Link to="https://example.com">A link outside</Link>
      </Exhibit>
      <Exhibit title="A menu of actions" row>
        <DropdownMenuButton items={menu} onItemClick={(id) => setChosen(String(id))} color="primary">
          Account options
        </DropdownMenuButton>
        <DropdownMenuButton items={menu} onItemClick={(id) => setChosen(String(id))} removeArrow aria-label="More">
          <Icon icon={Pencil} />
        </DropdownMenuButton>
        <span role="status">{chosen && `You chose: ${chosen}`}</span>
      </Exhibit>
      <Exhibit title="Search in a list">
        <SearchBar block placeholder="Find a city" value={search} onChange={(event) => setSearch(event.target.value)} />
        <ResultCount total={found.length} />
        <p>{found.join(', ')}</p>
      </Exhibit>
    </>
  );
}
