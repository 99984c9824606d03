/*
 * Renders the profile card from plain props and shares one photo status among its parts. The photo
 * reports the status upward through onStatusUpdate. The new value goes down to the ID link, which
 * appears for an approved photo, and to the banner below, which explains a waiting, rejected or
 * lacking one. For a role without the image-status permission the status stays empty, as the
 * default portrait reports nothing.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { formatWith, isDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { Noc } from '../noc/Noc';
import { AgendIDUploadStatus } from './AgendIDUploadStatus';
import { ProfileImage } from './ProfileImage';
import { ShowID } from './ShowID';

const Card = styled.View`
  gap: ${Spacing.S8}px;
`;

/**
 * Takes the width between photo and Noc, so a long name wraps instead of pushing Noc out.
 */
const Details = styled.View`
  flex: 1;
  margin-right: ${Spacing.S8}px;
  gap: ${Spacing.S4}px;
`;

/** Phone number and ID stand side by side where both fit. */
const Line = styled(FlexRowAlignCenter)`
  flex-wrap: wrap;
  column-gap: ${Spacing.S8}px;
`;

const Name = Heading.H4().Bold;
const PhoneNumber = Body.M().Regular;

const LastActive = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const KycChip = styled.View`
  align-self: flex-start;
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Tag.success};
`;

const KycText = styled(Body.XS().Bold)`
  color: ${Color.Text.lite};
`;

const NoteBox = styled(FlexRow)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.success};
`;

/**
 * Takes the width left by the icon, so a long note wraps inside the box.
 */
const Note = styled(Body.S().Regular)`
  flex: 1;
  color: ${Color.Background.lite};
`;

const NO_DATE = 'N/A';

/**
 * The type check drops null, undefined and objects before the date check sees them. 'never' is a
 * string but no date and gives 'N/A'; '2024-02-01T09:05:00' gives 'February 1, 2024 9:05 AM'.
 */
const lastActiveText = (date: unknown): string =>
  (typeof date === 'string' || typeof date === 'number') && isDate(date) ? formatWith(date, 'LLL') : NO_DATE;

interface ProfileProps {
  name: string;
  phoneNumber: string;
  lastActiveDate: unknown;
  shortNote: string;
  agentId: string;
  /**
   * Its kycStatus must equal 'COMPLETED' exactly; a missing or other value shows no chip.
   */
  kycInfo: UnknownRecord;
}

export const Profile = ({ name, phoneNumber, lastActiveDate, shortNote, agentId, kycInfo }: ProfileProps) => {
  const { theme } = useThemeInComp();
  // Empty until the photo has reported; neither link nor banner shows then.
  const [status, onStatusUpdate] = useState('');
  return (
    <Card>
      <FlexRow>
        <ProfileImage agentId={agentId} onStatusUpdate={onStatusUpdate} />
        <Details>
          <Name numberOfLines={3}>{name}</Name>
          <Line>
            <PhoneNumber>{phoneNumber}</PhoneNumber>
            <ShowID status={status} agentId={agentId} />
          </Line>
          {kycInfo.kycStatus === 'COMPLETED' ? (
            <KycChip>
              <KycText>KYC Verified</KycText>
            </KycChip>
          ) : null}
          <LastActive>{lastActiveText(lastActiveDate)}</LastActive>
          {shortNote ? (
            <NoteBox>
              <SvgIcon svg={IconRegistry.Points} width={theme.n16} height={theme.n16} />
              <Note>{shortNote}</Note>
            </NoteBox>
          ) : null}
        </Details>
        <Noc />
      </FlexRow>
      {checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_GET_IMAGE_STATUS_ACCESS) ? (
        <AgendIDUploadStatus status={status} />
      ) : null}
    </Card>
  );
};
