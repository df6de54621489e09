/*
 * Shows the names of a business's contact persons, or one sentence when there are none. A missing
 * list counts as an empty one.
 */
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';

const { contactPersons: texts } = profileL10n;

/**
 * Names may repeat, so the position serves as the key; labels count from one, which makes index 0
 * person 1.
 */
export const BusinessContactPersons = ({ contactPersons = [] }: { contactPersons?: string[] }) => (
  <section className="business-contact-persons">
    <SectionHeading title={texts.header()} />
    <Text tag="p" mb={3}>
      {texts.additionalText()}
    </Text>
    {contactPersons.length ? (
      <Facts>
        {contactPersons.map((name, index) => (
          <Fact key={index} label={texts.contactPersonLabel(index + 1)}>
            {name}
          </Fact>
        ))}
      </Facts>
    ) : (
      <Text tag="p">{texts.emptyContactPersons()}</Text>
    )}
  </section>
);
