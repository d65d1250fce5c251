import { defineConfig } from 'vitest/config';
import { phonePlugin } from './simulator/phonePlugin.mts';

export default defineConfig({
  plugins: [phonePlugin()],
  define: { __DEV__: 'true' },
  resolve: { mainFields: ['module', 'main'] },
  test: {
    include: ['{src,simulator,scripts}/**/*.test.{ts,tsx}'],
    env: { TZ: 'Asia/Kolkata' },
    testTimeout: 20_000,
    server: { deps: { inline: [/react-native-(?!web)/, /@react-navigation/] } },
  },
});
