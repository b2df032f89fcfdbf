/** The company. Its shops are points of sale, see pos.ts. */
export type RawStore = {
  idstore: number;
  store: string;
  code_store: string;
  url: string;
  contact_email: string;
  phone: string;
  release_date: string;
  iddocumentation_rules: number;
  iddocumentation_faq: number;
};
