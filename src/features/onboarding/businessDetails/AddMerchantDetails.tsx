/*
 * Draws the merchant form and leaves its rules to an AddMerchantProvider created for the screen.
 * Typing, leaving a field and choosing a category call the provider, whose observable state comes
 * back as the values and errors shown. The sub-categories come from the store, because whether the
 * form is complete depends on them as well as on the entries. The same form serves a new merchant
 * and the hub's review, with isAssistedReview choosing between them.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { InputForwardRef } from '../../../components/inputs/InputForwardRef';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { useObservable } from '../../../utils/useObservable';
import { Form, FormRow, NOT_A_DIGIT } from '../formParts';
import { CategoryPickers } from '../shared/categories/CategoryPickers';
import type { AddMerchantParams, BusinessField } from './AddMerchantProvider';
import { AddMerchantProvider, isBusinessFormComplete } from './AddMerchantProvider';
/** The first step of an onboarding, and the first of the hub's review: shop, owner, phone number and category. */
export const AddMerchantDetails = (params: AddMerchantParams) => {
  const dispatch = useAppDispatch();
  const provider = useDataProvider((life) => new AddMerchantProvider(life, dispatch, params));
  const form = useObservable(provider.state);
  // Needed only for the completeness check below. Subscribing here makes the button follow when
  // the sub-categories arrive, even though no entry has changed.
  const subCategories = useAppSelector((state) => state.categories.subCategory);
  const isRequestRunning = useIsRequestRunning();
  useEffect(() => provider.mount(), [provider]);
  // The system's back and both buttons of the bar share one handler, so the question about losing
  // typed details is asked whichever way the agent leaves.
  useOnTopBackHandler(provider.goBack);

  // Ties an input to one field of the provider's state by name. The spread gives it that field's
  // value and error, so an input added to the form needs only its own label, filter and change
  // handler.
  const entry = (field: BusinessField) => ({
    value: form[field],
    error: form.errors[field],
    // Checks the field when the agent leaves it.
    onBlur: () => provider.check(field),
  });
  // In a review the owner's name is left out and the button gets another text; the other rows are
  // the same. The button shows loading during the form's own submit and also during other running
  // requests, such as a read of categories, and it stays disabled until the entries and the
  // sub-categories together make a complete form.
  return (
    <Page>
      <RootAppBar title="Add New Merchant" onBackPress={provider.goBack} onClosePress={provider.goBack} />
      <Form>
        <FormRow>
          <InputForwardRef
            {...entry('shopName')}
            fieldName="Shop Name"
            regex={AppConstants.NAME_REGEX_CHAR}
            handleChange={(text) => provider.changeName('shopName', text)}
          />
        </FormRow>
        {params.isAssistedReview ? null : (
          <FormRow>
            <InputForwardRef
              {...entry('ownerName')}
              fieldName="Owner Name"
              title="As per bank record"
              regex={AppConstants.NAME_REGEX_CHAR}
              handleChange={(text) => provider.changeName('ownerName', text)}
            />
          </FormRow>
        )}
        <FormRow>
          <InputForwardRef
            {...entry('phoneNumber')}
            fieldName="Phone Number"
            type="numeric"
            keyType="done"
            regex={NOT_A_DIGIT}
            maxLength={AppConstants.PHONE_NUMBER_MAX_LENGTH}
            editable={provider.isEditFlow}
            handleChange={(text) => provider.changePhoneNumber(text)}
          />
        </FormRow>
        <CategoryPickers choice={form.categories} onChange={provider.changeCategories} />
      </Form>
      <Button
        loading={isRequestRunning || form.isSubmitting}
        buttonDisabled={!isBusinessFormComplete(form, subCategories)}
        submit={provider.submit}
      >
        {params.isAssistedReview ? AppConstants.BUTTON_REVIEW : AppConstants.BUTTON_PROCEED}
      </Button>
    </Page>
  );
};
