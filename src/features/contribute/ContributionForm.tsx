import { Form, type FormFields } from '#/ui/Form/Form';
import { WithMargins } from './fieldMargins';
import type { useContribution } from './useContribution';

type Props = {
  contribution: Pick<ReturnType<typeof useContribution>, 'form' | 'value' | 'setValue'>;
  fields: FormFields;
};

export const ContributionForm = ({ contribution: { form, value, setValue }, fields }: Props) => (
  <WithMargins>
    <Form ref={form} fields={fields} value={value} onChange={changed => setValue({ ...value, ...changed })} />
  </WithMargins>
);
