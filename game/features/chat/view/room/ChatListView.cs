/*
 * Keeps the rows of one chat room, messages and date lines, in the order in which they are shown.
 * Show is the way in for a changed set of messages: it notes how near the player is to the end,
 * removes old rows and orphaned dates, appends the new messages, and then scrolls, animates and
 * plays a sound as needed. Each row is in chatPartsObjList and in the list of its kind, so Add,
 * Remove and ClearMessage change both together. Init has to come before the messages, because a
 * row's stamp is looked up when the row is made.
 */
using System.Numerics;
using Duzoru.Model.Chat;
using Duzoru.Model.QiraMember;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan.Chat;
using Zephan.Http.Util;

namespace Duzoru.View.Chat;

/// <summary>The rows of a room, in the chat popup and in the battles. Rows are appended and pruned, never made again.</summary>
public sealed class ChatListView : Component
{
    /// <summary>Whoever is nearer to the end than this is following the talk, and not reading back.</summary>
    const float Following = 80;

    /// <summary>
    /// Holds both kinds from top to bottom; a date line's neighbour is found by its index here.
    /// </summary>
    readonly List<Node> chatPartsObjList = [];
    readonly List<BaseChatPartsView> chatPartsList = [];
    readonly List<DateChatPartsView> dateChatPartsList = [];
    List<ChatStampMstModel> stampModelList = [];
    /// <summary>
    /// The day of the message appended last. It is read only while there are message rows, so
    /// clearing the list needn't reset it.
    /// </summary>
    DateTime lastDate;

    [Authored] Column chatListContent = null!;
    [Authored] MyChatPartsView myChatPartsPrefab = null!;
    [Authored] OtherChatPartsView otherChatPartsPrefab = null!;
    [Authored] DateChatPartsView dateChatPartsPrefab = null!;
    [Authored] ScrollView scrollView = null!;
    [Authored] SoundPlayData sentSound = null!;
    [Authored] SoundPlayData heardSound = null!;

    Area Content => chatListContent.Node.Area!;

    public void Init(List<ChatStampMstModel> stampModelList) => this.stampModelList = stampModelList;

    /// <summary>Keeps the rows of some messages and appends those of others, each new day under its date.</summary>
    /// <param name="isLive">They are said just now, and not told from the room's history.</param>
    public void Show(IEnumerable<Message> kept, IReadOnlyList<Message> added, int selfUserId, bool isLive)
    {
        // How much of the content lies below the visible part, taken before rows go or come and
        // change it. A height of 1000, scrolled by 300 in a window of 640, leaves 60, which is
        // less than Following.
        var below = Content.Size.Y - Content.AnchoredPosition.Y - chatListContent.Node.Parent!.Area!.Size.Y;
        DestroyOldMessage(kept);
        // The top date line goes when the row after it is another date or nothing at all. Several
        // days can lose their last message at once, hence the loop.
        while (dateChatPartsList is [var first, ..] && chatPartsObjList[0] == first.Node && !IsAboveAMessage(first))
            DestroyOldDateLine(first.Date);
        foreach (var message in added) Append(message, selfUserId);
        if (added is not [.., var newest]) return;

        // History goes to the newest row in any case. A live message does so only if the player
        // was near the end or wrote it, so that reading back isn't interrupted.
        if (!isLive || below < Following || newest.userId == selfUserId) SetScrollValue(0);
        if (!isLive || !IsRunning) return;
        chatPartsList[^1].Arrive();
        // Stamps get no sound from here.
        if (newest.messageType != (int)MessageType.Stamp) SoundManager.Instance?.Play(newest.userId == selfUserId ? sentSound : heardSound);
    }

    public void SetSelfMessage(Message message)
    {
        var row = Add(myChatPartsPrefab, chatPartsList);
        row.Init(message, StampOf(message));
    }

    public void SetOtherMessage(Message message, int qiraMemberMstId, int costumeMstId)
    {
        var row = Add(otherChatPartsPrefab, chatPartsList);
        row.Init(message, StampOf(message), message.userName);
        // The avatar needs a costume and a member who is found and not marked as deleted; in all
        // other cases the graduate's image stands in.
        if (costumeMstId > 0 && QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId) is { IsDeleted: false })
            row.SetAvatar(qiraMemberMstId, costumeMstId);
        else row.SetGraduatedImage();
    }

    public void SetDateLine(DateTime date) => Add(dateChatPartsPrefab, dateChatPartsList).SetLastUpdateDate(date);

    public void DestroyOldMessage(IEnumerable<Message> keep)
    {
        var ids = keep.Select(static message => message.messageId).ToHashSet();
        // FindAll returns a list of its own, so Remove may shorten chatPartsList during the loop.
        foreach (var row in chatPartsList.FindAll(row => !ids.Contains(row.MessageId))) Remove(row, chatPartsList);
    }

    /// <summary>
    /// Looks only at the oldest line, and compares the words shown, not the dates themselves.
    /// </summary>
    public void DestroyOldDateLine(DateTime date)
    {
        if (dateChatPartsList is [var first, ..] && first.GetLastUpdateDate() == DateChatPartsView.Words(date))
            Remove(first, dateChatPartsList);
    }

    /// <summary>
    /// Destroys the rows directly and not through Remove, which would move the content for each of
    /// them.
    /// </summary>
    public void ClearMessage()
    {
        foreach (var row in chatPartsObjList) row.DestroyNow();
        chatPartsObjList.Clear();
        chatPartsList.Clear();
        dateChatPartsList.Clear();
    }

    public void AvatarSetActive(bool isActive)
    {
        foreach (var row in chatPartsList.OfType<OtherChatPartsView>()) row.AvatarSetActive(isActive);
    }

    /// <param name="value">0 at the newest row, 1 at the oldest.</param>
    public void SetScrollValue(float value) => scrollView.Position = new Vector2(0, value);

    void Append(Message message, int selfUserId)
    {
        var date = message.createdTime.Date;
        // The first row gets a date only if it isn't from today, a later one when its day comes
        // after the one before. Two messages from yesterday and one from today give lines above
        // the first and the third; a room with only today's messages has none.
        if (chatPartsList.Count == 0 ? date != ServerTime.Now.Date : date > lastDate) SetDateLine(date);
        lastDate = date;
        if (message.userId == selfUserId) SetSelfMessage(message);
        else if (message.Avatar() is var look) SetOtherMessage(message, look.favoriteQiraMember1, look.currentCostumeMstId);
    }

    /// <summary>
    /// For the last row the index lies past the end, which gives null and so false.
    /// </summary>
    bool IsAboveAMessage(DateChatPartsView date) =>
        chatPartsObjList.ElementAtOrDefault(chatPartsObjList.IndexOf(date.Node) + 1)?.Get<BaseChatPartsView>() != null;

    /// <summary>
    /// A stamp's message carries the stamp's replaceMessage as its data. Ordinary words usually
    /// match nothing and give null, and SetMessageText ignores the stamp for them anyway.
    /// </summary>
    ChatStampMstModel? StampOf(Message message) => stampModelList.Find(stamp => stamp.chatStampMstRecord?.replaceMessage == message.data);

    /// <summary>
    /// The copy goes to the end of both lists, so rows have to be added in the order in which they
    /// are to be read.
    /// </summary>
    T Add<T, TKind>(T template, List<TKind> kind) where T : TKind where TKind : Component
    {
        var row = template.Node.Copy(chatListContent.Node).Get<T>()!;
        chatPartsObjList.Add(row.Node);
        kind.Add(row);
        return row;
    }

    /// <summary>Rows go from the top. What the player is reading stays where it is.</summary>
    void Remove<T>(T row, List<T> kind) where T : Component
    {
        var gone = row.Node.Area!.Size.Y + chatListContent.Spacing;
        // Takes the lost height off the scroll offset: from 300, a row of 66 with a spacing of 10
        // leaves 224. The offset stops at 0 when less than that was scrolled.
        Content.AnchoredPosition = Content.AnchoredPosition with { Y = MathF.Max(Content.AnchoredPosition.Y - gone, 0) };
        chatPartsObjList.Remove(row.Node);
        kind.Remove(row);
        row.Node.DestroyNow();
    }
}
