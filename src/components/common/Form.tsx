import { createContext, type ReactNode, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormFrame } from './field/FormFrame';

function createFields() {
  const fields: TextInputInstance[] = [];
  return {
    /** Takes a field in; gives the way to take it out again. */
    add(field: TextInputInstance) {
      fields.push(field);
      return () => {
        fields.splice(fields.indexOf(field), 1);
      };
    },
    after: (field: TextInputInstance) => fields[fields.indexOf(field) + 1],
  };
}

type FormValue = { fields: ReturnType<typeof createFields>; onSubmit: () => void };

export const FormContext = createContext<FormValue | null>(null);

type FormProps = { children: ReactNode; onSubmit: () => void };

/**
 * Fields that belong together: the return key leads from one to the next, and from the last one it
 * submits. Password managers know it for a form.
 */
export function Form({ children, onSubmit }: FormProps) {
  const [fields] = useState(createFields);
  return (
    <FormContext value={{ fields, onSubmit }}>
      <FormFrame>{children}</FormFrame>
    </FormContext>
  );
}
