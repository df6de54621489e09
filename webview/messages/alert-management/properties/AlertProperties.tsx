/*
 * Lays out the fields for what an alert watches and how often, one for each property that
 * listDrawnProperties returns. The alert and readOnly reach the fields through a context, so each
 * is handed only its own property. With no properties to draw, nothing appears, not even the empty
 * grid.
 */
import { AlertType, type AlertSetting } from '@/api/alerts';
import { mediaQueries } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';
import { AlertPropertiesContext } from './AlertPropertiesContext';
import { AlertPropertyField } from './AlertPropertyField';
import { listDrawnProperties } from './alertPropertyRules';

interface AlertPropertiesProps {
  alert: AlertSetting;
  readOnly?: boolean;
  /** One field below the other, however wide the screen. */
  stacked?: boolean;
}

const grid = styleClass({ display: 'grid', columnGap: '1rem', gridTemplateColumns: 'minmax(0, 1fr)' });
/**
 * Two columns from the md width up; stacked leaves this class out, and the one column of grid
 * remains.
 */
const pairs = styleClass({ [mediaQueries.md.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' } });

/** What the customer's own alert watches, and how often. */
export function AlertProperties({ alert, readOnly = false, stacked = false }: AlertPropertiesProps) {
  const properties = listDrawnProperties(alert);
  if (!properties.length) return null;
  const isBudget = alert.alertType === AlertType.BudgetCategoryThreshold;
  return (
    <AlertPropertiesContext value={{ alert, readOnly }}>
      <div className={cx('alert-properties', isBudget && 'budget-category-threshold-properties', grid, !stacked && pairs)}>
        {properties.map((property) => (
          <AlertPropertyField key={property.name} property={property} />
        ))}
      </div>
    </AlertPropertiesContext>
  );
}
