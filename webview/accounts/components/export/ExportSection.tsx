/*
 * Lays out a titled section whose legend carries the required mark, with the answer fields in the
 * same fieldset, so that assistive technology names the group by its question.
 */
import type { ReactNode } from 'react';
import { RequiredMark } from '@/ui-kit/forms/RequiredMark';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

interface ExportSectionProps {
  title: string;
  legend: string;
  children: ReactNode;
}

/**
 * Without a minimum width of 0, browsers keep a fieldset at least as wide as its content's
 * minimum.
 */
const fieldsetClass = styleClass({ minWidth: 0, margin: 0, padding: 0, border: 0 });

/** One question of the export, which must be answered. */
export const ExportSection = ({ title, legend, children }: ExportSectionProps) => (
  <section>
    <Text as="h2" size="lg" weight="bold">
      {title}
    </Text>
    <fieldset className={fieldsetClass}>
      <legend className="mb-3">
        {legend}
        <RequiredMark isCustomField />
      </legend>
      {children}
    </fieldset>
  </section>
);
