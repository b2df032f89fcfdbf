/*
 * Merges the quizzes of thirteen subject modules into a single record, in which the name of a
 * product or lesson finds its list of questions.
 */
import type { Questions } from '../questions.ts';
import { breakfast } from './quizzes/breakfast.ts';
import { cinema } from './quizzes/cinema.ts';
import { cleaning } from './quizzes/cleaning.ts';
import { computers } from './quizzes/computers.ts';
import { gaming } from './quizzes/gaming.ts';
import { kitchen } from './quizzes/kitchen.ts';
import { mobility } from './quizzes/mobility.ts';
import { phones } from './quizzes/phones.ts';
import { photo } from './quizzes/photo.ts';
import { skills } from './quizzes/skills.ts';
import { smartHome } from './quizzes/smartHome.ts';
import { sound } from './quizzes/sound.ts';
import { wellbeing } from './quizzes/wellbeing.ts';

/**
 * Names must be unique across the modules: with spreads, a later key silently replaces an earlier
 * one, and the lists are not joined. If `skills` also had 'Cafelia Barista', the ten questions
 * from `breakfast` would be gone, without an error from the compiler.
 */
export const questions: Questions = {
  ...cinema,
  ...sound,
  ...phones,
  ...computers,
  ...gaming,
  ...photo,
  ...kitchen,
  ...breakfast,
  ...cleaning,
  ...smartHome,
  ...wellbeing,
  ...mobility,
  ...skills,
};
