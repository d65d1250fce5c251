import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Platform } from 'react-native';
import type { WebView } from 'react-native-webview';
import { LastingWebView } from '../../../common/LastingWebView';
import { usePageWidth } from '../../../common/pageSides';
import { Box, Text, useMfTheme } from '../../kit/base';
import type { ChartWidgetMessage } from './message';

/** The chart page lies in the app's own package. */
const chartPage = Platform.select({
  android: 'file:///android_asset/widget/index.html',
  default: 'widget/index.html',
});

/** How much narrower than the screen every chart is. */
const CHART_MARGINS = 40;

interface ChartFrameProps {
  height: number;
  /** Stands above the chart. */
  title?: string;
  /** Made when the page is there to draw it. */
  message: () => ChartWidgetMessage;
  /** What the chart shows is posted again when this changes; nothing else that changes reaches it. */
  choice?: number;
}

/** A window with the chart page, which draws what it is told. */
export function ChartFrame({ height, title, message, choice }: ChartFrameProps) {
  const { colors } = useMfTheme();
  const width = usePageWidth() - CHART_MARGINS;
  const page = useRef<WebView>(null);
  const [isLoaded, setIsLoaded] = useState(false);

  const post = () => page.current?.postMessage(JSON.stringify(message()));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first message goes out with the load
  useEffect(() => {
    if (isLoaded) post();
  }, [choice]);

  return (
    <Box width={width} alignSelf="center">
      {title && (
        <Text variant="text14Bold" color="title" marginBottom="xs">
          {title}
        </Text>
      )}
      <Box height={height}>
        <LastingWebView
          ref={page}
          source={{ uri: chartPage }}
          originWhitelist={['*']}
          allowFileAccess
          scrollEnabled={false}
          bounces={false}
          scalesPageToFit={Platform.OS === 'android'}
          onLoad={() => {
            post();
            setIsLoaded(true);
          }}
        />
        {!isLoaded && (
          <Box position="absolute" top={0} left={0} right={0} bottom={0} justifyContent="center">
            <ActivityIndicator color={colors.primary} />
          </Box>
        )}
      </Box>
    </Box>
  );
}
