/*
 * Lists the rules a text value has to meet, each marked with a check or a cross. `RulesPanel`
 * compiles and tests the patterns, while `RuleLine` gets only the outcome and draws it. Nothing is
 * remembered between renders, so the marks follow the typing as long as the caller passes the
 * current `value`.
 */
import { Check, X } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { compilePattern, matches } from '@/ui-kit/validation/compilePattern';

export interface InputRule {
  /** Source text of a regular expression. */
  rule: string;
  /**
   * Also the React key of its line, so two rules in one list must not share a text.
   */
  text: string;
}

interface RulesPanelProps {
  id: string;
  title?: string;
  rules: readonly InputRule[];
  value: string;
  inline: boolean;
}

const listClass = styleClass({ listStyle: 'none', margin: 0, padding: 0 });
const lineClass = styleClass({ display: 'flex', alignItems: 'center', gap: '0.5rem' });
const spaceBelowClass = styleClass({ marginBottom: '1rem' });

function RuleLine({ isMet, ruleText }: { isMet: boolean; ruleText: string }) {
  const { palette } = useAppTheme();
  // Icon and visible text are both `aria-hidden`, so this hidden sentence alone carries the
  // outcome to a screen reader. By default a met rule "8 characters" reads "Requirement Met, 8
  // characters".
  const name = isMet
    ? translateWithDefault('common.validDescriptiveRuleText', 'Requirement Met, {{ruleText}}', { ruleText })
    : translateWithDefault('common.invalidDescriptiveRuleText', 'Requirement Not Met, {{ruleText}}', { ruleText });
  return (
    <div className={cx('input-rule', lineClass)}>
      <VisuallyHiddenText>{name}</VisuallyHiddenText>
      {isMet ? (
        <Check className="rule-icon" size="1rem" color={palette.callToAction.main} aria-hidden />
      ) : (
        <X className="rule-icon" size="1rem" color={palette.error.main} aria-hidden />
      )}
      <Text className="rule-text" size="sm" aria-hidden>
        {ruleText}
      </Text>
    </div>
  );
}

export function RulesPanel({ id, title, rules, value, inline }: RulesPanelProps) {
  return (
    <div id={id} className={cx('rules-tooltip-content', inline && spaceBelowClass)}>
      {title && (
        <Text className="title" weight="bold" display="block" size={inline ? undefined : 'lg'}>
          {title}
        </Text>
      )}
      <ul className={cx('rules-content', listClass)}>
        {rules.map(({ rule, text }) => {
          // If this yields nothing, the rule counts as met whatever the value is.
          const pattern = compilePattern(rule);
          return (
            <li key={text} className="rule-item">
              <RuleLine isMet={!pattern || matches(value, pattern)} ruleText={text} />
            </li>
          );
        })}
      </ul>
    </div>
  );
}
