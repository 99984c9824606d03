/*
 * Checks how photos are reached while both kill switches for the newer image flows are on. The
 * switches and the approval menu are stored before each test, and only then is a screen rendered.
 * One test compares the two versions of the store page, the other looks at the service menu.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../test/steps';
import { sampleIds, startAsAgent, storeSettings, withAnswers } from '../../../test/storeSteps';
import { StoreImageConfig } from '../../config/families/StoreImageConfig';
import { StoreServiceConfig } from '../../config/families/StoreServiceConfig';
import { StoreConfig } from '../../config/families/storeDetails/StoreConfig';
import { ROUTERS } from '../../constants/ROUTERS';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { StoreImageBaseConfig } from '../storeImages/shared/StoreImageBaseConfig';
import { StoreDetailsContainer } from './details/StoreDetailsContainer';
import { ServiceOptions } from './services/ServiceOptions';

/** In a file of its own: the process reads these switches only once. */
beforeEach(async () => {
  storeSettings(StoreImageConfig.clazz.getInstance(), {
    killSwitchNewImageApprovalFlow: true,
    killSwitchNewImageUploadFlow: true,
  });
  storeSettings(StoreServiceConfig.clazz.getInstance(), {
    approvalOptions: [{ module: 'qc', title: 'QC Approval' }],
  });
  // Must come after the settings above: the instance created here takes the switches over, and
  // later changes to them would have no effect.
  StoreImageBaseConfig.getInstance();
  await startAsAgent();
});

// With the first version a press on the photos opens the review and hands on the list position 3;
// with the second the store page stays on top.
it.each([
  [false, { name: 'StoreReview', params: { currentStoreIndex: 3 } }],
  [true, { name: 'StoreDetail' }],
])(
  'only the first version of the page reviews its photos the older way (second: %s)',
  async (storeDetailsv2Enabled, top) => {
    storeSettings(StoreConfig.clazz.getInstance(), { storeDetailsv2Enabled });
    const params = { merchantInfo: sampleIds('chai'), selectedStoreIndex: 3 };
    await renderScreen({ route: ROUTERS.StoreDetail, screen: StoreDetailsContainer, params });
    await withAnswers();
    // The approval option is visible only in the second version, which proves that the setting
    // chose the intended page.
    expect(screen.queryByText('QC Approval') !== null).toBe(storeDetailsv2Enabled);
    // `getAllByText` throws when nothing matches, so the fallback merely satisfies the type of an
    // indexed access.
    await withAnswers(() => fireEvent.press(screen.getAllByText('Interior Photos')[0] ?? screen.root));
    expect(topRoute()).toMatchObject(top);
  },
);

it('the menu offers the older photo screen in place of the two upload flows', async () => {
  new TimerDataProvider().startTimer();
  await renderScreen({
    route: ROUTERS.ServiceOptions,
    screen: ServiceOptions,
    params: { merchantData: sampleIds('chai') },
  });
  await withAnswers();
  // The pattern covers the titles of both upload flows, so finding either one fails the test.
  expect(screen.queryByText(/QC \/ OQC|Category Eligibility/)).toBeNull();
  await press('Manage Shop Images');
  expect(topRouteName()).toBe(ROUTERS.Branding);
});
