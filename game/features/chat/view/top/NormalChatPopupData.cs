using Duzoru.Controller.Chat;
using Duzoru.Model.Chat;

namespace Duzoru.View.Chat;

/// <param name="directUserId">From 1 on, the popup opens straight into the room with that coach.</param>
public sealed record NormalChatPopupData(ChatControllerExtension controller, List<ChatFixedMessageDataModel> fixedMessageModelList,
    List<ChatStampMstModel> stampModelList, int directUserId, string? directUserName);
