declare module '@/navigation/params' {
  interface RouteParams {
    /** One of the company's promotions, or all of them. */
    promo_view: { idpromo?: number } | undefined;
  }
}
