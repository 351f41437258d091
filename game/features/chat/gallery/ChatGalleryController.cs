/*
 * Shows the stamps in pages and lets the chat's widgets be tried without a server. The pager's
 * buttons go to Show, which rebuilds the sheet for one page, while texts and stamps go to Say,
 * which makes a message up and hands it to the list. Contact is the exception: it asks the server
 * for friends and opens a direct chat.
 */
using Duzoru.AssetBundle.Chat;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Chat;
using Duzoru.Model.Chat;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Chat;
using Engine;
using LumoCommon.Util;
using Zephan.Chat;
using Zephan.Http.Util;

namespace Duzoru.Controller.Chat;

/// <summary>All stickers, the chat's widgets that no screen uses, and a way into the room with a coach.</summary>
public sealed class ChatGalleryController : BaseController, IChatPagerEventHandler, IChatSendMessageEventHandler,
    IChatSendStampEventHandler, IChatInputCloseEventHandler
{
    const int PerPage = 16;

    /// <summary>
    /// Everything said since the last clearing; its length also decides the next message's id and
    /// sender.
    /// </summary>
    readonly List<Message> said = [];
    /// <summary>
    /// Counts from 1, whereas the dots and the Skip in Show need it from 0.
    /// </summary>
    int page = 1;

    [Authored] ChatStampButtonView stampButton = null!;
    [Authored] Node sheet = null!;
    [Authored] ChatPagerParts pager = null!;
    [Authored] Duzoru.View.Chat.PagerDotParts dots = null!;
    [Authored] ChatListView list = null!;

    static List<ChatStampMstModel> Stamps => ChatStampMstModelRepository.Instance.GetAll();

    public void OnNextPageButton() => Show(page + 1);
    public void OnPrevPageButton() => Show(page - 1);
    public void OnSendMessage(string? message) => Say(message, MessageType.Message);
    public void OnSendStamp(string? replaceMessage) => Say(replaceMessage, MessageType.Stamp);

    public void OnCloseChatInputParts()
    {
        // Emptied together with the list, so the next message starts again with id 1.
        said.Clear();
        list.ClearMessage();
    }

    /// <summary>With the last of the player's friends.</summary>
    public void Contact() => RelationShipApi.GetRelationDataList([nameof(RelationShipEnum.FRIEND)], answer =>
    {
        // An empty or missing list doesn't match the pattern, and then nothing opens.
        if (answer.friendRelationshipDataRecordList is [.., var friend]) OpenChat(friend.targetUserId, friend.name);
    }, OnShowErrorPopup);

    protected override void OnStarted()
    {
        list.Init(Stamps);
        Show(page);
    }

    void Show(int shown)
    {
        // A last page that isn't full counts too: 33 stamps are chunked into 16, 16 and 1, which
        // makes 3 pages.
        pager.SetView(page = shown, Stamps.Chunk(PerPage).Count());
        dots.ChangePage(page - 1, null);
        SceneObjectUtil.DeleteAllChildren(sheet);
        foreach (var stamp in Stamps.Skip((page - 1) * PerPage).Take(PerPage))
        {
            var button = stampButton.Node.Copy(sheet).Get<ChatStampButtonView>()!;
            button.SetStampMstModel(stamp);
            button.Run(ChatAssetLoader.Instance.LoadStampSprite(stamp, button.SetImage));
        }
    }

    /// <summary>By turns as the player and as somebody without an avatar.</summary>
    void Say(string? text, MessageType type)
    {
        // The count is read before the message is added: the first gets id 1 and user 0, the
        // player, and the second id 2 and user 1.
        said.Add(new()
        {
            messageId = said.Count + 1, userId = said.Count % 2, userName = "こだま", data = text, messageType = (int)type, status = 2,
            createdTime = ServerTime.Now,
        });
        list.Show(said, [said[^1]], selfUserId: 0, isLive: true);
    }
}
