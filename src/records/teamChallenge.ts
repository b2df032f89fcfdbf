export type RawTeamChallenge = {
  idachievement: number;
  title: string;
  description: string;
  picture: string;
  start_date: string;
  end_date: string;
  create_member: { idmember: number; firstname: string; lastname: string };
};
