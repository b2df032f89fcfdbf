export function linkProps(onPress: () => void) {
  return { role: 'link' as const, onPress: () => onPress() };
}
