import { Download, ExternalLink } from 'lucide-react-native';

/** The line icon before a document entry, by the entry's type. */
export const reviewIcon = { link: ExternalLink, file: Download } as const;
