/** A ranking that runs beside the standing ones, or has ended (then it has an archive id). */
export type RawRankingItem = {
  idranking?: number;
  idranking_archive?: number;
  idachievement: number;
  type: 'member' | 'pos';
  title: string;
  picture_miniature: string;
  picture_banner: string;
  ranking_start_date: string;
  ranking_end_date: string;
  start_date: string;
  end_date: string;
  filters: {
    idcategory_store: { idcategory_store: number }[];
    idbrand: { idbrand: number }[];
    idjob_store: { idjob_store: number }[];
    idsegment: { idsegment: number }[];
    idlesson: { idlesson: number }[];
    idquizz: { idquizz: number }[];
    min_quizz: number | null;
  };
};
