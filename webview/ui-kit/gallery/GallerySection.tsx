/*
 * Wraps one part of the gallery in a labelled landmark with a heading and a note, and makes it a
 * target to scroll to.
 */
import type { ReactNode } from 'react';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';

interface GallerySectionProps {
  /**
   * Must be unique in the document, because it also yields the id of the heading that names the
   * section: 'lists' gives 'lists-title' for aria-labelledby.
   */
  id: string;
  title: string;
  note: string;
  children: ReactNode;
}

const useStyles = makeStyles((theme) => ({
  // The bar with the tabs stays on top while a section is jumped to.
  section: { marginTop: theme.pxToRem(56), scrollMarginTop: theme.pxToRem(120) },
  intro: { maxWidth: '40rem', marginBottom: theme.spacing(4) },
}));

export function GallerySection({ id, title, note, children }: GallerySectionProps) {
  const classes = useStyles();
  return (
    <section id={id} aria-labelledby={`${id}-title`} className={classes.section}>
      <div className={classes.intro}>
        <Heading id={`${id}-title`}>{title}</Heading>
        <SecondaryText as="p" size="inherit">
          {note}
        </SecondaryText>
      </div>
      {children}
    </section>
  );
}
