/*
 * Shows a dialog with one numbered badge for each visit behind a shared pin. It keeps no state:
 * the caller decides when it is visible, and a press on a badge or on Close only calls back. The
 * caller therefore has to hide it after a choice.
 */
import styled from 'styled-components/native';
import { OutlinedCard, SpreadRow } from '../../../components/layout/cardStyles';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { IconRegistry } from '../../../constants/IconRegistry';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { Flex1ColumnCenter, FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H16PrimaryBoldText, H16WhiteBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { NumberBadge } from './StoreTimeStampCard';

const Backdrop = styled(Flex1ColumnCenter)`
  background-color: ${({ theme }) => theme.lightGrey054};
`;

const Box = styled(OutlinedCard)`
  width: 80%;
  padding: ${Spacing.S4}px ${Spacing.S4}px ${Spacing.S16}px ${Spacing.S16}px;
`;

/**
 * Takes the width that the button leaves, so a long title wraps and doesn't push Close out of the
 * box.
 */
const Header = styled(H16PrimaryBoldText)`
  flex: 1;
`;

/**
 * Lets a large group run on into further rows.
 */
const Badges = styled(FlexRow)`
  flex-wrap: wrap;
  gap: ${Spacing.S12}px;
`;

interface MultiVisitStoreModalProps {
  isVisible: boolean;
  header: string;
  /** Counted from 1. */
  groupedIndexes?: readonly number[];
  /**
   * Called by the button and also by the system's request to close, such as Android's back key.
   */
  onClose: () => void;
  /** Gets the place in the list, counted from 0. */
  onStoreIndexClicked: (index: number) => void;
}

/** Lets the manager choose among the visits that share one pin. */
export const MultiVisitStoreModal = ({
  isVisible,
  header,
  groupedIndexes = [],
  onClose,
  onStoreIndexClicked,
}: MultiVisitStoreModalProps) => {
  const { theme } = useThemeInComp();
  // The Set drops repeated numbers and keeps their order, so [2, 2, 5] gives the badges 2 and 5.
  // Each number is also a React key and has to be unique. Badges count from 1 and the list from 0,
  // so a press on 5 reports 4. The default empty list lets the hidden dialog render without a
  // group.
  return (
    <ScreenModal visible={isVisible} transparent animationType="none" onRequestClose={onClose}>
      <Backdrop>
        <Box>
          <SpreadRow>
            <Header role="heading" numberOfLines={2}>
              {header}
            </Header>
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              color={theme.color.icon.dark}
              onPress={onClose}
            />
          </SpreadRow>
          <Badges>
            {[...new Set(groupedIndexes)].map((number) => (
              <OpacityTouchable
                key={number}
                aria-label={`Visit ${number}`}
                onPress={() => onStoreIndexClicked(number - 1)}
              >
                <NumberBadge style={{ minWidth: 44, minHeight: 44 }}>
                  <H16WhiteBoldText>{number}</H16WhiteBoldText>
                </NumberBadge>
              </OpacityTouchable>
            ))}
          </Badges>
        </Box>
      </Backdrop>
    </ScreenModal>
  );
};
