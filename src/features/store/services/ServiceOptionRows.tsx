import styled from 'styled-components/native';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { DisableView } from '../../../uikit/layout/DisableView';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { RightArrow } from '../RightArrow';
import { initialsOf } from '../shared/MerchantAvatar';
import type { ServiceRow } from './serviceRows';

const Identity = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
`;

const Prefix = styled.View`
  width: ${({ theme }) => theme.n60}px;
  height: ${({ theme }) => theme.n60}px;
  align-items: center;
  justify-content: center;
  border-radius: ${Spacing.S24}px;
  background-color: ${Color.Background.primaryTint};
`;

const PrefixText = Body.XL().Bold;

const StoreName = Heading.H4().Bold;

const Note = styled(Body.S().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

interface MerchantDetailsHeaderProps {
  storeName: string;
  category: string;
  merchantID: string;
}

export const MerchantDetailsHeader = ({ storeName, category, merchantID }: MerchantDetailsHeaderProps) => (
  <Identity>
    <Prefix>
      <PrefixText>{initialsOf(storeName)}</PrefixText>
    </Prefix>
    <Flex1>
      <StoreName role="heading">{storeName}</StoreName>
      <Note>{category}</Note>
      <Note>{merchantID}</Note>
    </Flex1>
  </Identity>
);

const Strip = styled.View`
  height: ${Spacing.S8}px;
  background-color: ${Color.Background.mediumLite};
`;

const HeaderLine = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S16}px;
  min-height: ${Spacing.S56}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
`;

const HeaderTitle = Body.L().Bold;

const ServiceIcon = ({ icon }: { icon?: SvgDrawing }) => (
  <SvgIcon svg={icon} fill={useThemeInComp().theme.color.icon.secondary} />
);

interface ServiceOptionHeaderProps {
  title: string;
  desc?: string;
  icon?: SvgDrawing;
  onPress?: () => void;
}

/** The head of a section; one that leads somewhere ends in an arrow. */
export const ServiceOptionHeader = ({ title, desc, icon, onPress }: ServiceOptionHeaderProps) => {
  const line = (
    <HeaderLine>
      <ServiceIcon icon={icon} />
      <Flex1>
        <HeaderTitle>{title}</HeaderTitle>
        {desc ? <Note>{desc}</Note> : null}
      </Flex1>
      {onPress ? <RightArrow /> : null}
    </HeaderLine>
  );
  return (
    <>
      <Strip />
      {onPress ? <DebouncedTouchable onPress={onPress}>{line}</DebouncedTouchable> : line}
    </>
  );
};

const ItemLine = styled(FlexRowAlignCenter)`
  margin: 0 ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const ItemButton = styled(DebouncedTouchable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  min-height: ${Spacing.S56}px;
`;

const Value = styled(Body.M().Regular)<{ $isDisabled: boolean }>`
  flex: 1;
  color: ${({ $isDisabled }) => ($isDisabled ? Color.Main.medium : Color.Text.dark)};
`;

const StatusText = styled(Body.S().Bold)<{ $hasAction: boolean }>`
  padding: ${Spacing.S12}px 0 ${Spacing.S12}px ${Spacing.S8}px;
  color: ${Color.Text.secondary};
  opacity: ${({ $hasAction }) => ($hasAction ? 0.5 : 1)};
`;

interface ServiceOptionItemProps {
  row: ServiceRow;
  /** The merchant's passcode is still missing. */
  isLocked: boolean;
  onServiceOptionPress: () => void;
  onStatusClick: () => void;
}

/** One service. Its status is a button of its own, which also answers while the service is done. */
export const ServiceOptionItem = ({
  row,
  isLocked,
  onServiceOptionPress,
  onStatusClick,
}: ServiceOptionItemProps) => (
  <DisableView isDisabled={isLocked}>
    <ItemLine>
      <ItemButton
        disabled={isLocked || row.isDisabled}
        delayLongPress={4000}
        activeOpacity={0.14}
        onPress={onServiceOptionPress}
      >
        <ServiceIcon icon={row.icon} />
        <Value numberOfLines={1} $isDisabled={row.isDisabled}>
          {row.value}
        </Value>
      </ItemButton>
      {row.status ? (
        <DebouncedTouchable disabled={isLocked || !row.mayResubmit} onPress={onStatusClick}>
          <StatusText $hasAction={row.mayResubmit}>{row.status}</StatusText>
        </DebouncedTouchable>
      ) : null}
    </ItemLine>
  </DisableView>
);
