/*
 * Lists what the worksheet's source account may pay, as rows of label and value. The minimum comes
 * from the worksheet itself and the other rows from the chosen source option, where each period
 * gives up to two. Nothing is changed here, and the submit button only leads back.
 */
import { goBackOr, useHistory } from '@/core/router';
import { formatCurrency } from '@/ui-kit/format';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { useStepsGuard } from '../payment/useStepsGuard';
import { useWorksheet } from '../payment/useWorksheet';
import { getSourceOption } from '../payment/worksheet';
import { limitTexts as texts, periodTexts } from '../texts/amountTexts';
import { say } from '../texts/zelleText';

/**
 * A period without a text of its own is shown under its raw name, so a new one still gets a label.
 */
const periodName = (period: string) => (period in periodTexts ? say(periodTexts[period as keyof typeof periodTexts]) : period);

/** How much the chosen account may pay. */
export default function ZelleLimits() {
  const history = useHistory();
  const { worksheet } = useWorksheet();
  useStepsGuard(Boolean(worksheet.memo));
  const { minimum } = worksheet.limits;
  // Without a chosen option or P2P limits the list is empty, and at most the minimum is shown.
  const limits = getSourceOption(worksheet)?.allSourceLimits?.P2P ?? [];
  // A limit of 0 gives false instead of a row, and the rendering skips it. A period with count 5
  // and amount 0 becomes one row and one false.
  const facts = limits.flatMap(({ period, count, amount }) => {
    const name = { period: periodName(period) };
    return [
      count > 0 && { label: say(texts.transactionPeriod, name), value: String(count) },
      amount > 0 && { label: say(texts.amountPeriod, name), value: formatCurrency(amount) },
    ];
  });
  return (
    <ZelleStepContainer
      className="zelle-limits"
      title={texts.title}
      submitTitle={say(texts.submitBtn)}
      submitAllowed
      onSubmit={() => goBackOr(ZellePaths.Zelle, history)}
    >
      <Facts compact>
        {minimum > 0 && <Fact label={say(texts.minimum)}>{formatCurrency(minimum)}</Fact>}
        {facts.map((fact) => fact && <Fact key={fact.label} label={fact.label}>{fact.value}</Fact>)}
      </Facts>
    </ZelleStepContainer>
  );
}
