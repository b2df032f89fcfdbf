import type { FormLink } from '@/records/form';

declare module '@/navigation/params' {
  interface RouteParams {
    ToolboxFormsDetails: { form: FormLink };
  }
}
