/*
 * Shows the checkout screens in a browser over a small host screen. Each button starts a sample
 * checkout with its own list of payment options, and the callbacks write the outcome into a line
 * of text below the buttons. The navigator joins that host screen with the collection routes, and
 * the providers around it supply store, safe area and theme.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { CollectionFrameworkRoutes } from '../../src/app/routes/CollectionFrameworkRoutes';
import { NavigationBuilder } from '../../src/navigation/NavigationBuilder';
import { defaultNavigatorScreenOptions, transparentModalOptions } from '../../src/navigation/RootStack';
import { SceneGroup, scene } from '../../src/navigation/SceneGroup';
import { AppStore } from '../../src/store/AppStore';
import { Button } from '../../src/uikit/buttons/Button';
import { Body } from '../../src/uikit/text/textStyles';
import { AppTheme } from '../../src/uikit/theme/AppTheme';
import { startSampleCheckout } from './sampleCheckout';

/**
 * Made once for the module, so the component keeps its identity from render to render.
 */
const Text = Body.M().Regular;

const OFFERS = {
  'Several ways to pay': ['MANDATE', 'B2B_PG_SDK', 'SETTLEMENT'],
  'Only the web page': ['B2B_PG_DIRECT'],
  'No way to pay': [],
};

const Host = () => {
  const [heard, setHeard] = useState('nothing');
  const start = (paymentOptions: string[]) => {
    // Clears the outcome of the previous run, so that it is not taken for the new one.
    setHeard('nothing');
    void startSampleCheckout(paymentOptions, {
      // A later callback overwrites an earlier one, so the line shows the last thing heard; a
      // rejected start shows "a failure".
      statusCallback: ({ fulfilmentStatus }) => setHeard(String(fulfilmentStatus)),
      paymentSuccessCallback: () => setHeard('paid'),
      paymentFailCallback: () => setHeard('not paid'),
    }).catch(() => setHeard('a failure'));
  };
  return (
    <View style={{ flex: 1, gap: 8, padding: 16, backgroundColor: '#fff' }}>
      {Object.entries(OFFERS).map(([label, paymentOptions]) => (
        <Button key={label} text={label} onPress={() => start(paymentOptions)} />
      ))}
      <Text>{`The host has heard: ${heard}`}</Text>
    </View>
  );
};

const createNavigator = () =>
  new NavigationBuilder({
    routes: [new SceneGroup([scene('Host', () => Host)]), new CollectionFrameworkRoutes()],
    initialScreen: 'Host',
  })
    .setConfig({
      mainRoutesScreenOptions: defaultNavigatorScreenOptions,
      modalRoutesScreenOptions: { ...transparentModalOptions, presentation: 'transparentModal' },
    })
    .build()
    .initialize();

/** The checkout package's own screens, over a host that says what it is told. */
export const CheckoutGallery = () => {
  // The function is passed, not called: React runs it for the first render only, and later renders
  // keep the same navigator.
  const [navigator] = useState(createNavigator);
  return (
    <Provider store={AppStore}>
      <SafeAreaProvider>
        <ThemeProvider theme={AppTheme}>{navigator}</ThemeProvider>
      </SafeAreaProvider>
    </Provider>
  );
};
