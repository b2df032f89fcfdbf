import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES, type RouteName } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';
import type { Profile } from '@/records/profile';
import type { StoreSettings } from '@/records/settings/storeSettings';

const { COMMON, TOOLBOX } = ROUTES.APP;

export type Switches = Partial<StoreSettings['toolbox']['available']>;

interface Tool {
  /** The tool's switch, colour and picture in the company's settings. */
  key: Exclude<keyof Switches, 'live'>;
  title: TextKey;
  /** Undefined: the tool opens the company's own app. */
  route?: RouteName;
  /** The tool's name in usage reports. */
  report?: string;
  /** A condition besides the company's switch. */
  isFor?: (member: Profile | null) => boolean;
}

/** Anonymous members can't use tools that contact others. */
const isNamed = (member: Profile | null) => member?.type !== PROFILE_MODE.ANONYMOUS;

const TOOLS = [
  {
    key: 'chatbot',
    title: 'chatbot_title',
    route: TOOLBOX.BRIVO,
    isFor: (member) => member?.key_points.is_chatbot_available ?? false,
  },
  {
    key: 'sponsor',
    title: 'toolbox_sponsor',
    route: TOOLBOX.SPONSORSHIP,
    report: 'sponsor',
    isFor: (member) => member?.key_points.can_be_sponsor ?? false,
  },
  {
    key: 'dashboard',
    title: 'DBManager_tool_title',
    route: TOOLBOX.DASHBOARD,
    report: 'dashmanager',
    isFor: (member) => member?.key_points.is_manager ?? false,
  },
  { key: 'scan', title: 'toolbox_scan', route: COMMON.SCANPRODUCT, report: 'scan_view' },
  {
    key: 'comparator',
    title: 'toolbox_comparator',
    route: TOOLBOX.COMPARATORV2,
    report: 'comparator',
  },
  { key: 'promo', title: 'toolbox_promo', route: TOOLBOX.PROMO, report: 'promo' },
  { key: 'forms', title: 'toolbox_forms', route: TOOLBOX.FORMS, report: 'form', isFor: isNamed },
  {
    key: 'challenge',
    title: 'toolbox_teamchallenge_title',
    route: TOOLBOX.CHALLENGE_MANAGER.MANAGER,
    report: 'challenge',
    isFor: isNamed,
  },
  { key: 'link', title: 'toolbox_link', route: TOOLBOX.LINK, report: 'review' },
  { key: 'faq', title: 'toolbox_faq', route: TOOLBOX.FAQ, report: 'faq' },
  { key: 'contact', title: 'toolbox_contact', route: TOOLBOX.CONTACT, report: 'contact' },
  { key: 'app', title: 'toolbox_app', report: 'app' },
] as const satisfies readonly Tool[];

export type ShownTool = (typeof TOOLS)[number];

/** The tools that the company offers and the member may use. */
export function toolsFor(member: Profile | null, available: Switches): ShownTool[] {
  return TOOLS.filter((tool: Tool) => available[tool.key] && (tool.isFor?.(member) ?? true));
}
