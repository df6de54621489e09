export const INSIGHTS_PERMISSION = 'financial.wellness.personetics.insights.read';
