import type { ServiceField } from '../../types';
import { transformToDynamicFormConfig } from './formConfig';

describe('a form', () => {
  const service = { id: 3, name: 'Fibre' };

  test('has its fields in order, whether they come as a list or as text', () => {
    const fields = [
      { name: 'last', label: 'Last', type: 7, order: null },
      { name: 'second', label: 'Second', type: 'MULTI_SELECT', order: 3 },
      { name: 'first', label: 'First', type: 'Email', order: 1 },
      { name: 'between', label: 'Between', type: 'dropdown', order: 2 },
    ];
    const form = transformToDynamicFormConfig({
      ...service,
      fields: fields as ServiceField[],
      termsConditionText: '  ',
    });
    expect(form).toMatchObject({ serviceId: 3, termsConditionText: '' });
    expect(form.fields.map(({ name, type }) => [name, type])).toEqual([
      ['first', 'email'],
      ['between', 'text'],
      ['second', 'multi_select'],
      ['last', 'text'],
    ]);
    expect(transformToDynamicFormConfig({ ...service, fields: JSON.stringify(fields) }).fields).toEqual(
      form.fields,
    );
  });

  test.each([undefined, '', '[{"name":', '{"name":"a"}'])('has no fields when they come as %j', (fields) => {
    expect(transformToDynamicFormConfig({ ...service, fields }).fields).toEqual([]);
  });
});
