import type { RawBanner } from '@/records/banner';
import type { RawChallengeDay } from '@/records/challengeDay';

declare module '@/navigation/params' {
  interface RouteParams {
    home_wheel: { day: RawChallengeDay };
    home_section_products: {
      selection: {
        title: string | null;
        /** Whether this is the member's own list. */
        pinned?: boolean;
        data: { idproducts: readonly number[] };
      };
    };
    home_news_banner: { selection: { title: string | null; data: readonly RawBanner[] } };
    /** A web page, or a text of the company in HTML. */
    home_newsletter: {
      uri?: string | undefined;
      html?: string | undefined;
      displayHtml?: boolean;
    };
  }
}
