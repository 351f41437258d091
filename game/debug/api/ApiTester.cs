/*
 * Offers server calls as static methods that the tester's screen finds by reflection.
 * ApiTestAttribute.FindAll collects the public methods that carry the attribute and groups them by
 * its category text, and the controller later looks the chosen one up by its bare name and invokes
 * it. A method's name therefore has to be unique in the whole class, not just in its category.
 * Parameter names become field labels, and each parameter type needs an entry in TypedArgument.
 * Nothing is returned to the screen.
 */
using Duzoru.Data.Chat;
using Duzoru.Net.Http.Card;
using Duzoru.Net.Http.CardMerge;
using Duzoru.Net.Http.Chat;
using Duzoru.Net.Http.Config;
using Duzoru.Net.Http.Deck;
using Duzoru.Net.Http.Guild;
using Duzoru.Net.Http.GvgOutBattle;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.MyPage;
using Duzoru.Net.Http.PresentBox;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Http.Ranking;
using Duzoru.Net.Http.Shop;
using Duzoru.Net.Http.Tips;
using Duzoru.Net.Http.Tutorial;
using Engine;

namespace Duzoru.Test.Api;

/// <summary>
/// The calls that the tester offers, in its order. Each goes the game's own way, for the coach who is logged in. Ids that
/// stand here are sent as they are: a refusal is an answer like any other.
/// </summary>
public static class ApiTester
{
    /// <summary>
    /// With null for both trailing arguments, nothing here handles the outcome; the same holds for
    /// the other calls that end in two nulls.
    /// </summary>
    [ApiTest("Card")] public static void GetCardDataList() => CardApi.GetCardDataList(null, null);
    /// <summary>
    /// The list with the single id 0 is fixed, so the screen shows no argument field for this call.
    /// </summary>
    [ApiTest("Card")] public static void CardSell() => CardApi.CardSell([0], null, null);
    /// <summary>
    /// The id comes from a text field. Text that is no whole number, an empty field included, stops
    /// the controller before this method runs.
    /// </summary>
    [ApiTest("Card")] public static void CardPreEvolution(int cardDataId) => CardApi.PreEvolution(cardDataId, null, null);
    [ApiTest("Card")] public static void CardEvolution(int cardDataId) => CardApi.Evolution(cardDataId, null, null);
    /// <summary>
    /// Only the base card is typed; the list always holds the one id 734, which has to be changed
    /// here to try another.
    /// </summary>
    [ApiTest("Card")] public static void CardPreMerge(int baseCardDataId) => CardMergeApi.PreMerge(baseCardDataId, [734], null, null);
    /// <summary>
    /// Sends the id 0 in its list, not the 734 of CardPreMerge, so the two calls don't describe the
    /// same merge.
    /// </summary>
    [ApiTest("Card")] public static void CardMerge(int baseCardDataId) => CardMergeApi.Merge(baseCardDataId, [0], null, null);
    [ApiTest("Card")] public static void CardLimitBreak(int baseCardDataId) => CardApi.LimitBreak(baseCardDataId, [0], null, null);
    /// <summary>
    /// Its list holds 680, while CardLimitBreak sends 0; in both, only the base card can be chosen
    /// on the screen.
    /// </summary>
    [ApiTest("Card")] public static void CardPreLimitBreak(int baseCardDataId) => CardApi.PreLimitBreak(baseCardDataId, [680], null, null);
    /// <summary>
    /// The flag is typed as a number and only 1 turns into true: 0, 2 and -1 all send false.
    /// </summary>
    [ApiTest("Card")]
    public static void CardProtect(int cardDataId, int isProtect) =>
        CardApi.ProtectCard(cardDataId, isProtect == 1, null, null);

    /// <summary>
    /// The name is passed on exactly as typed, and an empty field sends an empty string, since text
    /// is never refused.
    /// </summary>
    [ApiTest("Chat")] public static void SetChatName(int roomId, string roomName) => ChatApi.SetChatName(roomId, roomName, null, null);
    [ApiTest("Chat")]
    public static void RemoveRoomUser(int roomId, int removeUserId) =>
        ChatApi.RemoveRoomUser(roomId, removeUserId, null, null);
    /// <summary>
    /// Typed as id:text pairs: "1:hello,2:bye" becomes two messages. Commas split first, so a
    /// message can't contain one: "1:a,b" leaves "b" without an id and the input is refused.
    /// </summary>
    [ApiTest("Chat")]
    public static void SetFixedMessage(FixedMessage[] fixedMessageList) =>
        ChatApi.SetFixedMessage(fixedMessageList, null, null);
    [ApiTest("Chat")] public static void GetFixedMessageList() => ChatApi.GetFixedMessageList(null, null);
    /// <summary>
    /// Takes the words true or false in any letter case. Unlike the flag of CardProtect, a typed 1
    /// is refused here.
    /// </summary>
    [ApiTest("Chat")] public static void SetIsChatPushCall(bool isChatPushCall) => ChatApi.SetIsChatPushCall(isChatPushCall, null, null);
    [ApiTest("Chat")] public static void GetNewMessage() => ChatApi.GetNewMessage(null, null);
    /// <summary>
    /// "3, 4," is read as the ids 3 and 4. An empty field is a valid empty list, so the call still
    /// goes out with no ids.
    /// </summary>
    [ApiTest("Chat")]
    public static void AddRoomUser(int roomId, int[] addUserIdList) =>
        ChatApi.AddRoomUser(roomId, addUserIdList, null, null);
    [ApiTest("Chat")] public static void GetRoomLatestMessageList() => ChatApi.GetRoomLatestMessageList(null, null);
    /// <summary>
    /// Always sends the same single entry, 1 with "asdf"; no field is shown for it.
    /// </summary>
    [ApiTest("Chat")] public static void SetAutoWord() => ChatApi.SetAutoWord([new(1, "asdf")], null, null);
    [ApiTest("Chat")] public static void GetAutoWordList() => ChatApi.GetAutoWordList(null, null);
    [ApiTest("Chat")] public static void ResetFixedMessage() => ChatApi.ResetFixedMessage(null, null);
    [ApiTest("Chat")] public static void ResetAutoWord() => ChatApi.ResetAutoWord(null, null);
    [ApiTest("Chat")] public static void GetDirectRoomContact(int addUserId) => ChatApi.GetDirectRoomContact(addUserId, null, null);

    [ApiTest("Config")] public static void GetConfig() => ConfigApi.GetConfig(null, null);

    [ApiTest("Deck")] public static void GetDeckDataList() => DeckApi.GetDeckDataList(null, null);
    [ApiTest("Deck")] public static void GetDeckDetailDataList() => DeckApi.GetDeckDetailDataList(null, null);
    /// <summary>
    /// Only the deck is typed. The cards are the fixed ids 259 and 205, the same pair and order
    /// that CreateDeck sends.
    /// </summary>
    [ApiTest("Deck")]
    public static void UpdateDeckCardData(int deckDataId) =>
        DeckApi.UpdateDeckCardData(deckDataId, [259, 205], null, null);
    [ApiTest("Deck")] public static void UpdateIsGvgDeck(int deckDataId) => DeckApi.UpdateIsGvgDeck(deckDataId, null, null);
    [ApiTest("Deck")] public static void CopyDeck(int deckDataId) => DeckApi.CopyDeck(deckDataId, null, null);
    [ApiTest("Deck")] public static void DeleteDeck(int deckDataId) => DeckApi.DeleteDeck(deckDataId, null, null);
    [ApiTest("Deck")]
    public static void RenameDeck(int deckDataId, string deckName) =>
        DeckApi.RenameDeck(deckDataId, deckName, null, null);
    /// <summary>
    /// Takes no arguments, so pressing execute again sends the same two card ids once more.
    /// </summary>
    [ApiTest("Deck")] public static void CreateDeck() => DeckApi.CreateDeck([259, 205], null, null);
    [ApiTest("Deck")]
    public static void GetRecommendDeckData(int recommendType) =>
        DeckApi.GetRecommendDeckData(recommendType, null, null);

    [ApiTest("Guild")] public static void GuildJoinRequestList() => GuildApi.GuildJoinRequestList(null, null);
    /// <summary>
    /// The category only groups buttons: this call and the search below go through
    /// GuildInvitationApi, the one above through GuildApi.
    /// </summary>
    [ApiTest("Guild")] public static void GuildInvitationList() => GuildInvitationApi.GuildInvitationList(null, null);
    /// <summary>
    /// The first argument is one number, the second a comma-separated list that may be empty.
    /// </summary>
    [ApiTest("Guild")]
    public static void GuildInvitationSearch(int invitationGvgJoinType, int[] invitationActionType) =>
        GuildInvitationApi.GuildInvitationSearch(invitationGvgJoinType, invitationActionType, null, null);

    [ApiTest("GvgOutBattle")] public static void GetTop() => GvgOutBattleApi.GetTop(null, null);
    /// <summary>
    /// Takes the plain name GetResult for the whole class, which is why the quest call of that kind
    /// needs another name.
    /// </summary>
    [ApiTest("GvgOutBattle")] public static void GetResult(int gvgDataId) => GvgOutBattleApi.GetResult(gvgDataId, null, null);
    /// <summary>
    /// The button shows this method's name, while the call behind it is GetBattleHistory. All three
    /// numbers must be readable before anything is sent.
    /// </summary>
    [ApiTest("GvgOutBattle")]
    public static void GetResultBattleHistory(int gvgDataId, int type, int pageNo) =>
        GvgOutBattleApi.GetBattleHistory(gvgDataId, type, pageNo, null, null);

    [ApiTest("Item")] public static void GetItemDataList() => ItemApi.GetItemDataList(null, null);
    [ApiTest("Item")] public static void UseItemData(int itemMstId, int num) => ItemApi.UseItemData(itemMstId, num, null, null);

    /// <summary>
    /// The one call here that looks at its answer: it logs the number of entries. A missing answer
    /// or a missing list logs an empty text, not 0.
    /// </summary>
    [ApiTest("Shop")]
    public static void GetItemShopCountInfo() =>
        ShopApi.GetItemShopCountInfo(static answer => Log.Debug($"{answer?.itemShopCountDataList?.Count()}"), null);
    /// <summary>
    /// The answer is received and dropped by an empty callback; errors get no handler from here.
    /// </summary>
    [ApiTest("Shop")]
    public static void BuyItem(int itemShopMstId, int purchaseCount) =>
        ShopApi.BuyItem(itemShopMstId, purchaseCount, static _ => { }, null);
    [ApiTest("Shop")] public static void ExpandMaxCardNum() => ShopApi.ExpandMaxCardNum(static _ => { }, null);

    [ApiTest("MyPage")] public static void GetMyPageInfo() => MyPageApi.GetMyPageInfo(null, null);

    [ApiTest("PresentBox")] public static void GetPresentData() => PresentBoxApi.GetPresentData(null, null);

    [ApiTest("QuestOutBattle")] public static void GetAreaMap() => QuestOutBattleApi.GetAreaMap(null, null);
    [ApiTest("QuestOutBattle")]
    public static void GetStageList(int questAreaMstId) =>
        QuestOutBattleApi.GetStageList(questAreaMstId, null, null);
    [ApiTest("QuestOutBattle")]
    public static void GetStageData(int questStageMstId) =>
        QuestOutBattleApi.GetStageData(questStageMstId, null, null);
    [ApiTest("QuestOutBattle")] public static void GetFriendList() => QuestOutBattleApi.GetFriendList(null, null);
    [ApiTest("QuestOutBattle")]
    public static void GetStageReward(int questStageMstId) =>
        QuestOutBattleApi.GetStageReward(questStageMstId, null, null);
    /// <summary>
    /// The fields are matched to these five numbers by position, and all five must be filled in. A
    /// field left empty is refused, not read as 0.
    /// </summary>
    [ApiTest("QuestOutBattle")]
    public static void SetUnitInfo(int joinStatus, int joinFriend1, int joinFriend2, int joinFriend3, int joinFriend4) =>
        QuestOutBattleApi.SetUnitInfo(joinStatus, joinFriend1, joinFriend2, joinFriend3, joinFriend4, null, null);
    [ApiTest("QuestOutBattle")]
    public static void GetUnitQuestList(int joinStatus) =>
        QuestOutBattleApi.GetUnitQuestList(joinStatus, null, null);
    [ApiTest("QuestOutBattle")] public static void GetEventAreaList() => QuestOutBattleApi.GetEventAreaList(null, null);
    /// <summary>
    /// A second method named GetResult would make the controller's GetMethod call throw for an
    /// ambiguous match, so the name differs from that of the API method it calls.
    /// </summary>
    [ApiTest("QuestOutBattle")] public static void GetQuestResult(int questDataId) => QuestOutBattleApi.GetResult(questDataId, null, null);

    /// <summary>
    /// The numbers go out in the order type, mode, page, rank, without any range check here.
    /// </summary>
    [ApiTest("Ranking")]
    public static void GuildRanking(int type, int mode, int pageNo, int rank) =>
        RankingApi.GuildRanking(type, mode, pageNo, rank, null, null);

    [ApiTest("Tips")] public static void GetTipsMstList() => TipsApi.GetTipsMstList(null, null);

    [ApiTest("Tutorial")]
    public static void GetNextTutorialMstId(int currentTutorialMstId)
    {
        // A typed 0 stands for having no current tutorial and picks the overload without an id; 5
        // would be sent as 5. The field can't simply be left empty for this, since empty text is
        // no number.
        if (currentTutorialMstId == 0) TutorialApi.GetNextTutorialMstId(null, null);
        else TutorialApi.GetNextTutorialMstId(currentTutorialMstId, null, null);
    }
    /// <summary>
    /// The name on the button differs from the call behind it, GetTutorialCardMstId.
    /// </summary>
    [ApiTest("Tutorial")] public static void GetTutorialCardInfo() => TutorialApi.GetTutorialCardMstId(null, null);
    [ApiTest("Tutorial")] public static void SetUserName(string name) => TutorialApi.SetUserName(name, null, null);
    [ApiTest("Tutorial")]
    public static void SetFavoriteMember(int qiraMemberMstId) =>
        TutorialApi.SetFavoriteMember(qiraMemberMstId, null, null);
    [ApiTest("Tutorial")] public static void AgreeLegalDocument() => TutorialApi.AgreeLegalDocument(null, null);
    [ApiTest("Tutorial")]
    public static void GetTutorialStoryMstList(int tutorialMstId) =>
        TutorialStoryApi.GetTutorialStoryMstList(tutorialMstId, null, null);

    /// <summary>
    /// A new category starts with the first method that names it, and the category buttons follow
    /// that order. The text must match exactly, or a group of its own appears.
    /// </summary>
    [ApiTest("MiniTutorial")]
    public static void GetMiniTutorialStoryMstList(int miniTutorialMstId) =>
        TutorialStoryApi.GetTutorialMiniStoryMstList(miniTutorialMstId, null, null);
    [ApiTest("MiniTutorial")] public static void GetUserMiniTutorialData() => MiniTutorialApi.GetUserMiniTutorialData(null, null);
    [ApiTest("MiniTutorial")]
    public static void FinishMiniTutorial(int miniTutorialMstId) =>
        MiniTutorialApi.FinishMiniTutorial(miniTutorialMstId, null, null);
}
