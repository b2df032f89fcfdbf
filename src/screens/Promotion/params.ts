import type { PromotionProduct } from '@/records/promo';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `idPromo`: the offer to show; by default, the product's last one. */
    learning_promo: { idproduct: number; idPromo?: number | undefined };
    learning_promotion: { idproduct: number };
    /** `isPDF`: the QR code leads to the form, else to the web page. */
    learning_promo_qrcode: { promo: PromotionProduct; isPDF: boolean };
    learning_promo_pdf: { promo: PromotionProduct };
    learning_promo_url: { promo: PromotionProduct };
  }
}
