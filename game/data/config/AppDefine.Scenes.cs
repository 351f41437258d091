/*
 * Lists the game's scenes and sorts them into groups: those without chat, those without footer
 * polling and those under a footer tab. The groups are enums used as sets of names: Holds compares
 * a scene's name with the member names, and an empty group matches nothing. Numeric values play no
 * part in that, and the same scene can have different numbers in different enums. The compiler
 * doesn't tie the lists together, so whoever adds or renames a scene must spell it alike in
 * SceneType and in each group that it belongs to.
 */
namespace Duzoru.Config;

public static partial class AppDefine
{
    /// <summary>All scenes. They are loaded by name and told apart by it; some names are spelt as their scenes are.</summary>
    public enum SceneType
    {
        /// <summary>
        /// Values count up from 0 in the order written (ApiTester 0, Login 1, AppMenu 2), so a name
        /// inserted in the middle shifts all that follow.
        /// </summary>
        ApiTester, Login, AppMenu, MainMenu, Common, CharacterMenu, DataDownload, DeckTop, DeckEdit, DeckCardSelect, DeckSkillList,
        BattleGvG, GvgBattleStage, GvgBattleUI, GvgBattleController, QuestPlayBattleStage, QuestPlayBattleUI,
        QuestPlayBattleController, Help, HelpSub, Home, TestQuest, TestQuestBoss, TestSkeletonLoadTest, ItemList, Top, SocketTest,
        FriendTop, FriendAdd, FriendRecommendList, FriendFollowList, FriendFollowerList, FriendFollowerDelete, FriendBlockList,
        FavoriteMemberTop, ChangeFavoriteMember, BbsThreadList, BbsNewThread, BbsSearchThread, BbsReplyList, BbsMessagePost,
        CardBaseSelection, CardMaterialSelection, CardMerge, CardMenu, LimitBreak, Evolution, Room, Profile, ProfileAppealCard,
        ProfileContact, GvgTop, GvgResult, GachaEvent, GachaAnimation, GachaOnceResult, GachaTimesResult,
        GuildFavoriteQiraMemberDetail, GuildFavoriteQiraMemberEdit, GuildFavoriteQiraMemberSet, GuildInvitationApproval,
        GuildManagement, GuildMemberList, GuildPersonalSetting, GuildSearch, GuildSubScriptionEdit, GuildTacticsDescription,
        GuildTop, MemberTop, LibraryMemberDetail, Album, RankingTop, GuildRanking, MyPage, OptionSettingTop, Mission, QuestMenuTop,
        MedalTradeMemberCard, MedalTradeOtherItem, MedalTradeFurniture, JobTop, JobRoleTypeList, GuildScoutManagement,
        QuestOutBattleResult, QuestMenuStageSelect, TutorialMovie, TutorialWorldIntroduction, TutorialStory, OtherMenu, ShopTop,
        /// <summary>
        /// CardMarge and GuildTracticsDescription are members apart from CardMerge and
        /// GuildTacticsDescription. Names are matched letter by letter, so changing a spelling
        /// changes which scene it stands for.
        /// </summary>
        MedalTradeTop, MedalTradeSeries, DeckCardEdit, CardMarge, GuildTracticsDescription, GvgOutBattleTop, QuestMenuEventQuest,
        QuestMenuWorldSelect, QuestMenuJoinQuest, GvgOutBattleResult, DebugMenu, TestAvatarTool, QuestEventRanking, HomeCardTop,
        HomeCardSelect, HomeCardsSelect, GvgBattleEventTop, GvgBattleEventRanking, GvgBattleEventRealIncentive,
        WarMootResultAnimation, OrvendAwardReport, OrvendAwardTop, GuildBoxGachaEvent, GuildBoxGachaItemList, GvgBattleStageKestra,
        TestVoiceTool,
    }

    /// <summary>Scenes without the chat.</summary>
    public enum ChatOffSceneType
    {
        /// <summary>
        /// Ask with Holds, not with a cast: Login is 1 in SceneType but 0 here, so casting
        /// SceneType.Login to this type would give BattleGvG.
        /// </summary>
        Login, BattleGvG, DataDownload, GachaAnimation, GvgBattleStage, GvgBattleUI, GvgBattleController, QuestPlayBattleStage,
        QuestPlayBattleUI, QuestPlayBattleController, QuestOutBattleResult,
    }

    /// <summary>Scenes in which the footer doesn't ask for news.</summary>
    public enum FooterPollingOffSceneType
    {
        /// <summary>
        /// The scenes of ChatOffSceneType plus GachaOnceResult and GachaTimesResult, where the chat
        /// stays but the polling stops.
        /// </summary>
        Login, BattleGvG, DataDownload, GachaAnimation, GachaOnceResult, GachaTimesResult, GvgBattleStage, GvgBattleUI,
        GvgBattleController, QuestPlayBattleStage, QuestPlayBattleUI, QuestPlayBattleController, QuestOutBattleResult,
    }

    /// <summary>Scenes under the footer's home tab.</summary>
    public enum MyPageChildSceneType
    {
        /// <summary>
        /// Groups may overlap: GvgBattleStage is here and also in the chat and polling lists, and
        /// each list is asked separately.
        /// </summary>
        Mission, GuildTop, GuildPersonalSetting, GuildSearch, GuildMemberList, GuildTracticsDescription, GvgOutBattleTop,
        GvgBattleStage, GvgResult, GuildScoutManagement, GuildInvitationApproval, GuildManagement, GuildTacticsDescription,
        GvgOutBattleResult, GuildFavoriteQiraMemberEdit, GvgBattleEventTop, GvgBattleEventRanking, GvgBattleEventRealIncentive,
        OrvendAwardTop,
    }

    /// <summary>Scenes under the quest tab.</summary>
    public enum QuestMenuTopChildSceneType
    {
        /// <summary>
        /// QuestMenuTop itself is not listed, so Holds gives false for it; a caller has to check
        /// for the tab's own scene apart. The other tab lists leave theirs out too.
        /// </summary>
        QuestMenuStageSelect, QuestMenuEventQuest, QuestMenuWorldSelect, QuestMenuJoinQuest,
    }

    /// <summary>Scenes under the card tab.</summary>
    public enum CardMenuChildSceneType
    {
        DeckTop, DeckEdit, DeckCardSelect, DeckSkillList, DeckCardEdit, CardBaseSelection, CardMerge, CardMaterialSelection,
        Evolution, LimitBreak, JobTop, JobRoleTypeList,
    }

    /// <summary>Scenes under the lottery tab.</summary>
    public enum GachaEventChildSceneType
    {
        /// <summary>
        /// CoinHistory has no counterpart in SceneType, so parsing these names into SceneType would
        /// throw for it.
        /// </summary>
        GachaAnimation, GachaOnceResult, GachaTimesResult, CoinHistory,
    }

    /// <summary>Scenes under the member tab.</summary>
    public enum MemberChildSceneType;

    /// <summary>Scenes under the menu tab.</summary>
    public enum AppMenuChildSceneType
    {
        /// <summary>
        /// FriendRecomendList and FriendRecommendList are both listed, so Holds accepts either
        /// spelling; only the second is in SceneType.
        /// </summary>
        ItemList, ShopTop, Profile, FriendTop, FriendAdd, FriendRecomendList, FriendFollowList, FriendFollowerList,
        FriendFollowerDelete, FriendBlockList, RankingTop, GuildRanking, MedalTradeTop, MedalTradeMemberCard, MedalTradeOtherItem,
        BbsThreadList, BbsSearchThread, BbsNewThread, OptionSettingTop, Help, HelpSub, OtherMenu, ProfileAppealCard, ProfileContact,
        BbsReplyList, BbsMessagePost, FriendRecommendList, QuestEventRanking, MedalTradeSeries, HomeCardTop, HomeCardSelect,
        HomeCardsSelect,
    }

    /// <summary>
    /// Not a list of scenes, though Top is also a scene's name: Holds would accept this type and
    /// give true for "Top".
    /// </summary>
    [Spare]
    public enum PagerType
    {
        Next, Prev, Top, Bottom,
    }

    /// <summary>Whether a list of scenes, such as <see cref="ChatOffSceneType"/>, holds a scene of that name.</summary>
    public static bool Holds<T>(string sceneName) where T : struct, Enum => Enum.GetNames<T>().Contains(sceneName);
}
