class PickUpListItemsDataProviderImpl extends StepProvider {
  readonly items = this.listOf([this.meta.workFlowId], () =>
    JourneyNetworkHelper.getPickupItems(this.meta.workFlowId),
  );

  readonly onContinue = async (items: PayloadItem[]): Promise<void> => {
    const { workFlowId, merchantId } = this.meta;
    const answer = await this.ask(JourneyNetworkHelper.addPickUpItems(workFlowId, { merchantId, items }));
    if (answer?.success) this.onComplete();
    else if (answer) this.handleErrorCode(errorHandlerMapping(answer));
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_PICKUP_ITEMS_CONTINUE_BTN);
  };
}

export const PickUpListItems = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, PickUpListItemsDataProviderImpl);
  return (
    <ReversePickupListItems
      {...provider.frame('stepTitle')}
      items={provider.items}
      showSimNote={false}
      checkBoxes="plain"
      onContinue={provider.onContinue}
    />
  );
};
