import { DATE_TYPE } from '#/core/appConstants/accounts';
import { listOf } from '#/core/listOf';
import { textOf, titleOf } from '#/core/textOf';
import { moment } from '#/i18n/dates';

type Id = string | number;
export type AdditionalFieldOption = { id: Id; label: string };

/** A question that the company asks of its people. */
export type AdditionalField = {
  fieldId: Id;
  title: string;
  value?: string | number;
  type: string;
  mandatory: boolean;
  invisible: boolean;
  options: AdditionalFieldOption[];
};

export type ServerField = {
  id: Id;
  title?: string | null;
  value?: string | number | null;
  type: string;
  mandatory: boolean;
  invisible_to_user: boolean;
  options?: AdditionalFieldOption[] | null;
};

const toValue = ({ type, value }: ServerField) => {
  if (value === '' || value === null) return undefined;
  if (!value || type !== DATE_TYPE) return value;
  const day = moment.utc(value, 'YYYY-MM-DD');
  return day.isValid() ? day.format('MM-DD-YYYY') : undefined;
};

const toOptions = ({ id, label }: AdditionalFieldOption): AdditionalFieldOption => ({
  id,
  label: titleOf(label),
});

const toAdditionalField = (server: ServerField): AdditionalField => ({
  fieldId: server.id,
  title: titleOf(server.title),
  value: toValue(server),
  type: textOf(server.type),
  mandatory: server.mandatory,
  invisible: server.invisible_to_user,
  options: listOf(server.options).map(toOptions),
});

export const toAdditionalFields = (fields?: ServerField[] | null) => listOf(fields).map(toAdditionalField);
