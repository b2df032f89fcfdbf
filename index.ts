// Keep this import first: in browsers, it requests the other files of the first screen.
import '@/early';

import { registerRootComponent } from 'expo';

import { AppRoot } from '@/AppRoot';
import '@/platform/column';

// The page with all components, for developers. A build without the flag does not contain it.
registerRootComponent(
  process.env.EXPO_PUBLIC_KIT ? require('@/screens/Kit/KitGallery').KitGallery : AppRoot,
);
