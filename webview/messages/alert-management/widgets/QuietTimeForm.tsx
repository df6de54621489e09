/*
 * Shows a drawer in which the customer sets a start, an end, a time zone and the destinations of
 * the quiet time. The form loads the current setting together with the data for its choices and
 * draws no field before both have come. Saving follows the update link of the setting just loaded
 * and hands the answer to the owner through setQuietTime. Only then is the form closed and onSaved
 * called.
 */
import { Moon } from 'lucide-react';
import type { QuietTime, QuietTimeMeta } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { followLink, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { chosenIds, fetchQuietTime, withChosenIds } from '../../state/alertSettingRequests';
import { alertManagementL10n } from '../alertManagementL10n';
import { AlertDestinationList, DestinationChoice } from '../properties/AlertDestinations';
import { destinationRule } from '../properties/alertPropertyRules';
import { buildQuietTimeOptions } from './quietTimeOptions';
import { ToolDrawer } from './ToolDrawer';

const texts = alertManagementL10n.quietTime;

interface QuietTimeFormProps {
  quietTime: QuietTime;
  setQuietTime(quietTime: QuietTime): void;
  /** Closes the form. */
  done(): void;
  /**
   * Called after done, and only if the save succeeded while the form was still shown.
   */
  onSaved?(): void;
}

/**
 * The lists are drawn in this order. Destinations of another type get no list, but they stay in
 * the loaded setting and are passed along when it is saved.
 */
const listTypes = ['EMAIL', 'PHONE', 'PUSH'] as const;
const times = ['startTime', 'endTime'] as const;

/** Sets from when to when alerts wait. Saving switches it on. */
function QuietTimeForm({ quietTime, setQuietTime, done, onSaved }: QuietTimeFormProps) {
  const isShown = useIsShown();
  // Another device may have changed it since the page was opened.
  const [loaded, { error, isLoading }, reload] = useAsync(() =>
    Promise.all([fetchQuietTime(), followLink<QuietTimeMeta>(quietTime.links.meta!)]),
  );
  // Setting and data are loaded as one: if either request fails, the form is not drawn, and a
  // retry asks for both again.
  if (!loaded) return error && !isLoading ? <LoadFailure error={error} onRetry={reload} /> : <ListPlaceholder />;

  // A time or zone that is missing becomes an empty text, which leaves the field without a choice
  // and is turned down by the rule for required fields.
  const [{ links, destinations, startTime = '', endTime = '', timeZone = '' }, meta] = loaded;
  const initialValues = { startTime, endTime, timeZone, destinations: chosenIds(destinations) };
  const save = async (values: typeof initialValues) => {
    // The destinations stand after the spread because they replace the bare ids of the form. The
    // links are those of the setting loaded here, not those of the property, which may be older.
    const body = { ...values, destinations: withChosenIds(destinations, values.destinations), enabled: true, links };
    try {
      // The owner gets the bank's answer, not the body that was sent. If the request fails,
      // setQuietTime is not reached.
      setQuietTime(await followLink<QuietTime>(links.update!, body));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, translate(texts.widgetTitle)) });
      // The change may have been made in spite of the failure, so the setting is fetched again to
      // show how things stand. If that fails as well, nothing more is said, as the customer has
      // already been told of the first failure.
      if (mayHaveActed(failure)) await fetchQuietTime().then(setQuietTime, () => {});
      return;
    }
    notifySuccess(translate(texts.success));
    // The owner has its new setting and the notice is out, even if the form is gone by now. Only
    // closing it and what comes after depend on its still being shown.
    if (!isShown()) return;
    done();
    onSaved?.();
  };
  // Start and end share one list of options.
  const timeOptions = buildQuietTimeOptions(meta.timeInterval, [translate(texts.am), translate(texts.pm)]);
  // The common base of three rules. The end adds that it must differ from the start, but nothing
  // asks that it be later: 10 in the evening to 7 in the morning passes and runs over midnight,
  // while 10 to 10 in the evening is refused.
  const chosen = schema.string().required(translate(texts.required));
  return (
    <FormContainer
      initialValues={initialValues}
      validationSchema={schema.object({
        startTime: chosen,
        endTime: chosen.notEqualTo('startTime', translate(texts.sameTime)),
        timeZone: chosen,
        destinations: destinationRule(alertManagementL10n.destinationError),
      })}
      onSubmit={save}
    >
      <Form className="quiet-time-form">
        <TypedGuard />
        <Text as="p" className="quiet-time-explanation">
          {translate(texts.explanation)}
        </Text>
        <Text as="p" weight="bold" mt={3} className="quiet-time-instruction">
          {translate(texts.instructions)}
        </Text>
        <DestinationChoice stacked>
          {listTypes.map((type) => {
            // A type without destinations is left out altogether, so no empty list appears.
            const ofType = destinations.filter((destination) => destination.type === type);
            return ofType.length > 0 && <AlertDestinationList key={type} type={type} destinations={ofType} />;
          })}
        </DestinationChoice>
        {times.map((name) => (
          <SelectField
            key={name}
            required
            name={name}
            className={name === 'startTime' ? 'start-time-select' : 'end-time-select'}
            label={translate(texts[name])}
            placeholder={translate(texts[name])}
            options={timeOptions}
          />
        ))}
        <SelectField
          required
          name="timeZone"
          className="time-zone-select"
          label={translate(texts.timeZone)}
          placeholder={translate(texts.timeZone)}
          options={meta.timeZones}
        />
        <Text as="p" className="security-alert-reminder">
          {translate(texts.reminder)}
        </Text>
        <FormActions showDivider submitClassName="save-quiet-time-btn" submitLabel={translate(texts.saveBtn)} />
      </Form>
    </FormContainer>
  );
}

/**
 * The drawer takes isOpen, and the form gets the rest. Closing the drawer by hand calls done
 * alone, without onSaved.
 */
export const QuietTimeFormDrawer = ({ isOpen, ...form }: QuietTimeFormProps & { isOpen: boolean }) => (
    <ToolDrawer
      className="quiet-time-form-drawer"
      tool="quiet-time"
      isOpen={isOpen}
      onClose={form.done}
      icon={<Moon aria-hidden />}
      title={translate(texts.widgetTitle)}
    >
      <QuietTimeForm {...form} />
    </ToolDrawer>
);
