/*
 * Shows the form for generating a lead for one store, with the store's details above the fields to
 * fill in. The screen keeps no form state of its own: it observes two states of its provider, one
 * for the general form and one for the products and the date picker, and passes taps back to the
 * provider's handlers. Loading starts in an effect after the first render. Fields appear step by
 * step as a product and then an intent are chosen.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { DateTimePickerModal } from '../../../components/pickers/DateTimePickerModal';
import { AppServerTime } from '../../../context/AppServerTime';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { LeadFormPage } from '../form/LeadFormPage';
import { CommentField, FollowUpField, IntentGrid, RemarksField, TextChoice } from '../form/leadFields';
import { LeadBody, LMInputField, LMLabelText, LMValueText } from '../form/leadStyles';
import { LEAD_MANAGEMENT_TEST_IDS, LeadManagementConstants } from '../LeadManagementConstants';
import { GenerateLeadFromStoreDataProvider } from './GenerateLeadFromStoreDataProvider';

const Texts = LeadManagementConstants;

/**
 * Route params arrive untyped, so the ids and the name are read as texts, while entityMeta is
 * handed on untouched.
 */
interface GenerateLeadFromStoreProps {
  merchantId?: unknown;
  storeId?: unknown;
  displayName?: unknown;
  entityMeta?: unknown;
}

const GenerateLeadForm = (props: GenerateLeadFromStoreProps) => {
  // Built anew on each render, but the provider keeps the object it was constructed with. New ids
  // therefore need a new provider, which the key on the exported component brings about.
  const store = { merchantId: readText(props, 'merchantId'), storeId: readText(props, 'storeId') };
  const displayName = readText(props, 'displayName');
  const { entityMeta } = props;
  const provider = useDataProvider((life) => new GenerateLeadFromStoreDataProvider(life, store, entityMeta));
  // Two separate subscriptions: intents, remarks, reminder and comment live in provider.state,
  // while the product list, the chosen product and the picker live in provider.products.
  const form = useObservable(provider.state);
  const { productList, productSelected, latestFollowUp, showDatePicker } = useObservable(provider.products);
  useOnTopBackHandler();
  useScreenTransition({
    meta: JSON.stringify({ ...store, displayName, entityMeta }),
    workFlowType: Texts.GENERATE_LEAD,
    ...store,
  });
  // The void operator makes the effect return undefined; React would otherwise take the returned
  // promise for a cleanup function.
  useEffect(() => void provider.load(), [provider]);

  const storeDetailsFields = [
    { title: Texts.MERCHANT_ID, value: store.merchantId },
    { title: Texts.STORE_ID, value: store.storeId },
    { title: Texts.DISPLAY_NAME, value: displayName },
  ];
  // The app's server time, not the device clock, is the earliest follow-up allowed. It is also
  // where the picker opens while no reminder is set, that is, while reminderValue is 0.
  const now = AppServerTime.getAppDate();
  // The order of the fields follows what each depends on. Intents come from the chosen product, so
  // the grid waits for a non-empty intentList, and remarks wait for an intent that has some. The
  // follow-up field waits for a product because latestFollowUp, the picker's upper limit, is
  // worked out only when one is chosen. TextChoice hands back a display text, which the provider
  // looks up in its list again.
  return (
    <LeadFormPage
      testId={LEAD_MANAGEMENT_TEST_IDS.GENERATE_LEAD_FROM_STORE}
      title={Texts.GENERATE_LEAD_HEADER}
      provider={provider}
      form={form}
      store={store}
      buttonText={Texts.GENERATE_LEAD}
      onSubmit={() => void provider.onButtonClick()}
      onBack={provider.backHandler}
    >
      <KefScrollView>
        <LeadBody>
          {storeDetailsFields.map(({ title, value }) => (
            <LMInputField key={title}>
              <LMLabelText>{title}</LMLabelText>
              <LMValueText>{value}</LMValueText>
            </LMInputField>
          ))}
          <TextChoice
            label={Texts.PRODUCT_LINE}
            header={Texts.SELECT_PRODUCT_LINE}
            texts={productList.map(({ displayText }) => displayText)}
            chosen={productSelected?.displayText}
            buttonText={Texts.CONFIRM}
            onChoose={provider.onProductSelected}
          />
          {form.intentList.length > 0 ? <IntentGrid provider={provider} form={form} /> : null}
          {form.selectedIntent?.remarks.length ? (
            <RemarksField provider={provider} form={form} buttonText={Texts.CONFIRM} />
          ) : null}
          {productSelected ? <FollowUpField time={form.reminderValue} onPress={provider.onReminder} /> : null}
          <CommentField provider={provider} form={form} />
        </LeadBody>
      </KefScrollView>
      <DateTimePickerModal
        isVisible={showDatePicker}
        mode="datetime"
        minimumDate={now}
        maximumDate={latestFollowUp}
        value={form.reminderValue ? new Date(form.reminderValue) : now}
        onConfirm={provider.onConfirmDate}
        onCancel={provider.hideDatePicker}
      />
    </LeadFormPage>
  );
};

/** Another store in the params starts afresh: nothing chosen for one may go out for the other. */
export const GenerateLeadFromStore = (props: GenerateLeadFromStoreProps) => (
  <GenerateLeadForm key={`${readText(props, 'merchantId')} ${readText(props, 'storeId')}`} {...props} />
);
