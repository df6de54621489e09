/**
 * What extensions build their screens from: the application's own components and services. The page then holds one
 * copy of each, and what an extension draws shares the application's theme, texts, forms and toasts.
 */
export { isMobileApp, isMobileShell, isSingleChannelShell, requestNative } from '@/core/bridge';
export { focusFirstElement, forceHttps, isWebAddress } from '@/core/browser';
export { headerTexts, loadL10nBundle, translate } from '@/core/l10n';
export { buildUrl, isMobileBuild } from '@/core/rest';
export { getCompanyAttribute, isEnabled } from '@/core/settings';
export { mediaQueries } from '@/core/theme';
export { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
export { TextButton } from '@/ui-kit/buttons/TextButton';
export { AttributeValue } from '@/ui-kit/flows/AttributeValue';
export { WizardNav } from '@/ui-kit/flows/WizardNav';
export { WizardStepFrame } from '@/ui-kit/flows/WizardStepFrame';
export { DatePickerField } from '@/ui-kit/forms/DatePickerField';
export { Form } from '@/ui-kit/forms/Form';
export { FormContainer } from '@/ui-kit/forms/FormContainer';
export { useFormField, useFormState } from '@/ui-kit/forms/formState';
export { NumberField } from '@/ui-kit/forms/NumberField';
export { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
export { RuleTooltipField } from '@/ui-kit/forms/RuleTooltipField';
export { SelectField } from '@/ui-kit/forms/SelectField';
export { TextField } from '@/ui-kit/forms/TextField';
export { UnderlinedTextField } from '@/ui-kit/forms/UnderlinedTextField';
export { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
export { SplitLayout } from '@/ui-kit/layout/SplitLayout';
export { FormActions } from '@/ui-kit/lists/FormActions';
export { FormHeader } from '@/ui-kit/lists/FormHeader';
export { destroyNotifications, notifyError, notifyInfo, notifySuccess, notifyWarning, ToastType } from '@/ui-kit/notifications';
export { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
export { cx, styleClass, useAppTheme, useComponentTheme } from '@/ui-kit/style';
export { Heading } from '@/ui-kit/text/Heading';
export { L10n } from '@/ui-kit/text/L10n';
export { Text } from '@/ui-kit/text/Text';
export { schema } from '@/ui-kit/validation';
