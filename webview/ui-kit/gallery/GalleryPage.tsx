/*
 * Lays out the whole gallery on one page: a hero, a sticky bar of tabs, and below it one section
 * for each entry of a single list. Choosing a tab marks it as selected and scrolls to its section;
 * it hides nothing, since all sections stay mounted together. What is typed in one section is
 * therefore still there after a jump to another.
 */
import { useState } from 'react';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { Container } from '@/ui-kit/layout/Container';
import { mainHeaderSelector, Sticky } from '@/ui-kit/layout/Sticky';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ButtonExhibits } from './ButtonExhibits';
import { ContentExhibits } from './ContentExhibits';
import { FieldStatesForm } from './FieldStatesForm';
import { FlowExhibits } from './FlowExhibits';
import { FoundationExhibits } from './FoundationExhibits';
import { GallerySection } from './GallerySection';
import { ListExhibits } from './ListExhibits';
import { MoreFieldsForm } from './MoreFieldsForm';
import { OverlayExhibits } from './OverlayExhibits';
import { PaymentForm } from './PaymentForm';

/**
 * Tabs and sections are both drawn from this list, so its order is the order on the page. The id
 * does three jobs: tab value, React key and the element id that a jump looks up, so it must be
 * unique in the document. Content holds the component itself, and its capital letter lets JSX
 * render it as one after destructuring.
 */
const sections = [
  {
    id: 'payment',
    title: 'A real form',
    note: 'Fill it in and send it: the stand-in bank answers, and says what it received.',
    Content: PaymentForm,
  },
  {
    id: 'fields',
    title: 'Fields',
    note: 'Every field in every state, all in one form. Typing in one leaves the others alone.',
    Content: FieldStatesForm,
  },
  {
    id: 'more-fields',
    title: 'More fields',
    note: 'Addresses, countries, several choices, and choices that may be refused.',
    Content: MoreFieldsForm,
  },
  {
    id: 'buttons',
    title: 'Buttons',
    note: 'Anything that can be pressed, and what finds things.',
    Content: ButtonExhibits,
  },
  {
    id: 'overlays',
    title: 'Overlays',
    note: 'What comes in front of the page, and goes again.',
    Content: OverlayExhibits,
  },
  { id: 'flows', title: 'Flows', note: 'Ways through several views of one matter.', Content: FlowExhibits },
  {
    id: 'lists',
    title: 'Lists',
    note: 'What lists, searches and forms are put together from.',
    Content: ListExhibits,
  },
  {
    id: 'content',
    title: 'Content',
    note: 'Lists, tiles and messages, full, empty and on their way.',
    Content: ContentExhibits,
  },
  {
    id: 'foundation',
    title: 'Colour and type',
    note: 'What all of it is made of, from the bank’s own theme.',
    Content: FoundationExhibits,
  },
];

const useStyles = makeStyles((theme) => ({
  hero: {
    padding: theme.spacing(5, 0),
    backgroundColor: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
  },
  bar: { zIndex: theme.zIndex.pageHeader, boxShadow: theme.shadows.sm },
  end: { paddingBottom: theme.pxToRem(96) },
}));

/** The kit's shop window, and the place where its browser journeys run. */
export default function GalleryPage() {
  const classes = useStyles();
  // Starts with the id of the first section, which fits a page opened at its top. Choosing a tab
  // is what changes it; scrolling by hand leaves it as it is.
  const [section, setSection] = useState('payment');

  // The target is mounted already, so the scroll need not wait for the render that setSection asks
  // for. Choosing Lists, for example, selects 'lists' and scrolls to the element with that id.
  // Should no element have the id, the optional call skips the scroll and just the tab changes.
  const show = (id: string) => {
    setSection(id);
    document.getElementById(id)?.scrollIntoView();
  };

  return (
    <div className="gallery">
      <div className={classes.hero}>
        <Container>
          <Text as="h1" size="h1" weight="bold">
            The kit
          </Text>
          <Text as="p" size="lg">
            Every control of the application, in every state. Type, tap and tab your way through.
          </Text>
        </Container>
      </div>
      <Sticky offsetSelector={mainHeaderSelector} className={classes.bar}>
        <Tabs selected={section} onChange={show}>
          {sections.map(({ id, title }) => (
            <Tab key={id} value={id} label={title} />
          ))}
        </Tabs>
      </Sticky>
      <Container className={classes.end}>
        {sections.map(({ id, title, note, Content }) => (
          <GallerySection key={id} id={id} title={title} note={note}>
            <Content />
          </GallerySection>
        ))}
      </Container>
    </div>
  );
}
