/** The messages of chat conversations differ in their body only. */
const chatMessage = (name: string, body: string) => `
  message ${name} {
    int32 msgType = 1;
    string msgId = 2;
    string clientMsgId = 3;
    int64 timestamp = 4;
    string conversationId = 5;
    string from = 6;
    string name = 7;
    string avatar = 8;
    string conversationType = 9;
    ${body} body = 10;
  }`;

/**
 * The three shared fields take the numbers 1 to 3, so the extra ones in `fields` must start at 4,
 * as `from = 4` and `inviteMembers = 5` do for an invitation. There is no `msgType` here: a
 * created and a dismissed group have the same layout, and only the type byte of the frame tells
 * them apart.
 */
const groupEvent = (name: string, fields = '') => `
  message ${name} {
    string conversationId = 1;
    int64 timestamp = 2;
    string conversationType = 3;
    ${fields}
  }`;

/**
 * Protobuf puts field numbers on the wire, not names, so changing a number or a type breaks the
 * exchange with the other side and the reading of payloads encoded earlier. Names matter within
 * the app: `messageFrames.ts` looks the messages up by name, and fields are filled and read by
 * theirs, so `accoutn` has to be spelt alike in both places. Message ids are strings because they
 * can exceed what a JavaScript number holds exactly; the int64 times are turned into numbers when
 * decoded.
 */
export const messageSchema = `
  syntax = "proto3";
  package awesomepackage;

  message TextBody { string content = 1; }

  message ImageBody {
    string url = 1;
    string thumb = 2;
    int32 width = 3;
    int32 height = 4;
  }

  message ImHouseCard {
    string houseNo = 1;
    string houseId = 2;
    string houseType = 3;
    string name = 4;
    string desc = 5;
    string price = 6;
    string image = 7;
    bool vr = 8;
  }

  message ImOaCard {
    string targetId = 1;
    string userId = 2;
    string userName = 3;
    string iconUrl = 4;
    string title = 5;
    string subTitle = 6;
    string status = 7;
    int32 type = 8;
    string typeRemark = 9;
    string callbackUrl = 10;
    repeated string userIds = 11;
    string startTime = 12;
    string endTime = 13;
    string leaveType = 14;
    string overtimeUserName = 15;
    string refundPrice = 16;
    string refundType = 17;
    string reissueApplyReason = 18;
    string flowKeyId = 19;
    int32 statusType = 20;
    string fromFlowKeyId = 21;
  }

  message CustomerServiceNoticeBody {
    string content = 1;
    string typeRemark = 2;
  }

  message ImGroupMember {
    string account = 1;
    string name = 2;
    string avatar = 3;
    string extras = 4;
    bool groupOwner = 5;
    string userId = 6;
  }

  message ImGroupExtraInform {
    string groupName = 1;
    string name = 2;
    string id = 3;
  }

  message ImGroupFunBody {
    repeated ImGroupMember members = 1;
    string status = 2;
    ImGroupExtraInform extraInform = 3;
  }

  ${chatMessage('TextMessage', 'TextBody')}
  ${chatMessage('ImageMessage', 'ImageBody')}
  ${chatMessage('HouseCardMessage', 'ImHouseCard')}
  ${chatMessage('GroupFunMessage', 'ImGroupFunBody')}
  ${chatMessage('OaCardMessage', 'ImOaCard')}
  ${chatMessage('CustomerServiceNoticeMessage', 'CustomerServiceNoticeBody')}

  message MessageRead {
    int32 msgType = 1;
    string conversationId = 2;
    string msgIdStr = 3;
    int64 timestamp = 4;
    string from = 5;
    int32 type = 6;
    string cmdId = 7;
    string conversationType = 8;
  }

  ${groupEvent('GroupCreatedEvent')}
  ${groupEvent('GroupInvitedEvent', 'string from = 4; repeated ImGroupMember inviteMembers = 5;')}
  ${groupEvent('GroupRemovedEvent', 'string accoutn = 4;')}
  ${groupEvent('GroupDismissedEvent')}

  message PubAck {
    string clientMsgId = 1;
    string msgId = 2;
    int64 timestamp = 3;
    string conversationId = 4;
    string conversationType = 5;
  }`;
