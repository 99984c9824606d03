import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { HOME } from '../../../dev/backend/world/places';
import { remote } from '../../../dev/host/remoteControl';
import { closeErrorModal } from '../../../test/errorModal';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { press, topRouteName } from '../../../test/steps';
import { sampleIds, startAsAgent, withAnswers } from '../../../test/storeSteps';
import { StoreOrderDefaultConfig } from '../../config/families/StoreOrderConfig';
import { StoreDefaultConfig } from '../../config/families/storeDetails/StoreDefaultConfig';
import { storeDetailsDisplayNameMapping } from '../../config/families/storeDetails/storeDetailsDisplayNameMapping';
import { ROUTERS } from '../../constants/ROUTERS';
import { refresh } from '../../navigation/navigationActions';
import type { ScreenComponent } from '../../navigation/routeRecords';
import { ServiceableAgent } from './agents/ServiceableAgent';
import { ViewMerchantForm } from './filledForm/ViewMerchantForm';
import { OrderList } from './orders/OrderList';
import { getDisplayValue, toOrderCard } from './orders/orderCards';
import { MerchantProductDetails } from './products/MerchantProductDetails';
import { StoreProductDetails } from './products/StoreProductDetails';
import { getDynamicAttributesFromJson } from './summary/dynamicAttributes';
import { MerchantSummary } from './summary/MerchantSummary';
import { MerchantTicketsContainer } from './tickets/MerchantTicketsContainer';

const lakshmi = sampleIds('lakshmi');
const beneath = [ROUTERS.MerchantSearch, ROUTERS.StoreDetail];
const open = async (page: ScreenComponent, params: object) => {
  await renderScreen({ route: 'SubPage', screen: page, params, beneath });
  await withAnswers();
};
const answer = (path: string, data: unknown) => remote.answer(path, { success: true, data });

const ORDERS = 'POST apis/merchant-insights/v1/agent/fulfillments/list';
const AGENTS = 'GET apis/sarnet/v1/merchantDetails/agents/servingLocation';
const TICKETS = 'POST apis/sarnet/v1/merchantDetails/mhdTicket/details';
const FORM = 'POST apis/holvern/v2/flatMerchantStoreFeedback';
const orderParams = { entityMeta: { storeData: lakshmi } };

beforeEach(startAsAgent);

describe.each([
  [ORDERS, OrderList, orderParams, 'No orders placed'],
  [AGENTS, ServiceableAgent, HOME, 'No serviceable agents in this sector'],
])('%s', (path, page, params, emptyText) => {
  it('may be empty', async () => {
    answer(path, { results: [] });
    await open(page, params);
    expect(screen.getByText(emptyText)).toBeOnTheScreen();
  });

  it('leaves the page after its error', async () => {
    remote.fail(path);
    await open(page, params);
    await closeErrorModal();
    expect(openRouteNames()).toEqual(beneath);
  });

  it('shows no error once the page is left', async () => {
    const held = remote.hold(path);
    await open(page, params);
    await withAnswers(remote.pressBack);
    await withAnswers(() => held.answer({ success: false }, 500));
    expect(openRouteNames()).toEqual(beneath);
  });
});

it('reads orders by offset until all are there', async () => {
  await open(OrderList, orderParams);
  for (let scrolls = 0; scrolls < 2; scrolls += 1) {
    const { onMomentumScrollBegin, onEndReached } = screen.UNSAFE_getByType(FlatList).props;
    await withAnswers(() => [onMomentumScrollBegin(), onEndReached()]);
  }
  expect(remote.requests(ORDERS).map(({ body }) => body)).toMatchObject([
    { merchantId: lakshmi.merchantId, offset: 0, size: 10, filters: { storeIds: [lakshmi.storeId] } },
    { offset: 10 },
  ]);
  expect(screen.getByText('Order #FF24...7001')).toBeOnTheScreen();
});

it.each([
  ['IN_PROGRESS', 'OUT_FOR_DELIVERY', 'AGENT ASSIGNED', 'Success'],
  ['IN_PROGRESS', undefined, 'ORDER PAID, DEPLOYMENT PENDING', 'Pending'],
  ['CONFIRMED', 'DELIVERY_FAILED', 'DEPLOYMENT DONE', 'Error'],
  ['constructor', undefined, '', 'Neutral'],
])('an order %s / %s reads "%s" on %s', (fulfillmentStatus, currentDeliveryState, status, variant) => {
  const card = toOrderCard({ fulfillmentStatus, currentDeliveryState }, StoreOrderDefaultConfig.config);
  expect(card).toMatchObject({ status, variant, unitUpdatedAt: '' });
});

it.each([
  [{ prefixLength: 2 }, 'AB***'],
  [{ suffixLength: 2, separator: '-' }, '-EF'],
  [{}, '***'],
  [{ prefixLength: 3, suffixLength: 3 }, 'ABCDEF'],
  [{ showFull: true }, 'ABCDEF'],
  [undefined, ''],
])('an id is masked by %j as "%s"', (id, shown) => {
  expect(getDisplayValue({ id: 'ABCDEF' }, 'id', { id })).toBe(shown);
});

it('shows the tickets after a retry, and no date where they have none', async () => {
  remote.answer(TICKETS, { success: false });
  await open(MerchantTicketsContainer, lakshmi);
  expect(screen.getByText(/We are unable to fetch tickets/)).toBeOnTheScreen();
  answer(TICKETS, {
    tickets: [{ ticketId: 7, subject: 'Silent', createdAt: new Date(2024, 2, 5).getTime() }],
  });
  await press('RETRY');
  expect(screen.getByText('Silent(#7)')).toBeOnTheScreen();
  expect(screen.getByText('Created on 5th Mar 2024')).toBeOnTheScreen();
  expect(screen.queryByText(/Last Updated At/)).toBeNull();
});

it.each([
  [{ success: true, data: { existingFeedbackPresent: false } }, 200, ['No Prefilled data available']],
  [{ success: true, data: { existingFeedbackPresent: true } }, 200, []],
  [{ success: false }, 200, []],
  [{ success: true }, 200, ['Something went wrong. Please try again later.']],
  [{ success: false }, 500, ['Something went wrong. Please try again later.']],
])('a form answered %j with status %s stays empty', async (body, status, toasts) => {
  remote.answer(FORM, body, status);
  await open(ViewMerchantForm, { formType: 'EDC', merchant: lakshmi });
  expect(screen.getByText('No Prefilled data available')).toBeOnTheScreen();
  expect(remote.toasts()).toEqual(toasts);
});

it('lets the agent copy only the configured rows of a summary', async () => {
  const row = (field: string, value: string) => ({ field, value, displayName: field });
  await open(MerchantSummary, { merchantDetails: [row('merchantId', 'M1'), row('address', 'Road')] });
  fireEvent.press(screen.getByLabelText(/Copy/));
  expect(remote.clipboard()).toBe('M1');
});

it('makes summary rows in the order of the answer', () => {
  const attributes = {
    isPidf: true,
    extra: 5,
    createdAt: new Date(2024, 2, 5, 14, 7).getTime(),
    merchantActivatedAt: null,
    mcc: 5411,
  };
  const rows = getDynamicAttributesFromJson(attributes, storeDetailsDisplayNameMapping.STORE_ATTRIBUTES);
  expect(rows.map(({ value }) => value)).toEqual(['Yes', '05 03 2024 02:07 pm', 'null', '5411']);
});

describe.each([
  ['GET apis/sarnet/v1/merchantDetails/:endPoint/details/:merchantId/:storeId', MerchantProductDetails],
  ['GET apis/vuld-merchant/v2/merchant/:merchantId/:storeId/product/details', StoreProductDetails],
])('products from %s', (path, page) => {
  const products = StoreDefaultConfig.config.storeDetailsProducts.map((product) => ({
    ...product,
    serviceEndPoint: product.productType,
  }));
  const params = { ...sampleIds('noor'), products, selectedProduct: products[0] };

  it('shows each device of the tile chosen last, whichever answer comes last', async () => {
    const held = remote.hold(path);
    await open(page, params);
    remote.restore(path);
    await press('Tonquil');
    await withAnswers(() => held.answer());
    expect(screen.getAllByText('Serial Number')).toHaveLength(2);
  });

  it('shows nothing of the last store when it is turned to another', async () => {
    await open(page, params);
    expect(screen.getByText('Merchant State')).toBeOnTheScreen();
    remote.fail(path);
    await withAnswers(() => refresh(lakshmi));
    await closeErrorModal();
    expect(screen.queryByText('Merchant State')).toBeNull();
  });

  it('stays after an error', async () => {
    remote.fail(path);
    await open(page, params);
    await closeErrorModal();
    expect(topRouteName()).toBe('SubPage');
  });
});
