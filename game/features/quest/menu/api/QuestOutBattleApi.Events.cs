/*
 * Describes the requests and answers for quest events, item-opened areas and rankings outside
 * battle. The types hold data only: requests derive from AppReqBase, answers from AppResBase, and
 * the records within them stand alone. References are nullable and numbers are not, so an unset
 * list or record is null while an unset id, point or flag is 0 or false. Readers therefore have to
 * check lists and records before use.
 */
using Duzoru.Data.Item;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestOutBattle;

public static partial class QuestOutBattleApi
{
    public sealed class GetEventAreaListRes : AppResBase
    {
        public EventAreaListRecord[]? eventAreaList { get; set; }
    }

    public sealed class GetEventQuestRes : AppResBase
    {
        public OpenItemQuestListRecord[]? openItemQuestList { get; set; }
        public QuestRankingEventInfo? questRankingEventInfo { get; set; }
    }

    /// <summary>The level band that the player has chosen of an event that has two, and the caution shown until she has.</summary>
    public sealed class QuestRankingEventInfo
    {
        /// <summary>
        /// An unset id is 0 too, so an answer that left it out can't be told from one that sent 0.
        /// </summary>
        public int choiceQuestEventMstId { get; set; }
        public bool isPopupView { get; set; }
        public PopupMessage? popupMessage { get; set; }
    }

    public sealed class PopupMessage
    {
        public string? title { get; set; }
        public string? description { get; set; }
    }

    public sealed class GetOpenItemQuestListRes : AppResBase
    {
        public OpenItemQuestListRecord[]? openItemQuestList { get; set; }
    }

    public sealed class SetOpenItemQuestAreaReq : AppReqBase
    {
        public int questAreaMstId { get; set; }
    }

    public sealed class SetOpenItemQuestAreaRes : AppResBase
    {
        /// <summary>
        /// Check this for null even when success is true; nothing in the type ties the two
        /// together.
        /// </summary>
        public ItemDataRecord? itemData { get; set; }
        public bool success { get; set; }
    }

    public sealed class GetTotalPointReq : AppReqBase
    {
        public int questEventMstId { get; set; }
    }

    public sealed class GetTotalPointRes : AppResBase
    {
        public int selfPoint { get; set; }
    }

    public sealed class GetRankingDataReq : AppReqBase
    {
        public int questRankingMstId { get; set; }
        public int questEventMstId { get; set; }
        /// <summary>
        /// Stays 0 when not set, and the request doesn't check it against the maxPage of an earlier
        /// answer.
        /// </summary>
        public int page { get; set; }
    }

    public sealed class GetRankingDataRes : AppResBase
    {
        public RankingDataRecord[]? rankingDataList { get; set; }
        public int maxPage { get; set; }
        public int calcInterval { get; set; }
        /// <summary>
        /// A value type: left unset, it is DateTime.MinValue, not null.
        /// </summary>
        public DateTime lastModified { get; set; }
    }

    public sealed class RankingDataRecord
    {
        public int userId { get; set; }
        public string? name { get; set; }
        public int level { get; set; }
        public int leaderCardMstId { get; set; }
        public int favoriteQiraMemberMstId { get; set; }
        public int currentJobMstId { get; set; }
        public int currentJobRoleType { get; set; }
        public int currentCostumeMstId { get; set; }
        public int attack { get; set; }
        public int defence { get; set; }
        public int power { get; set; }
        public int rank { get; set; }
        public int point { get; set; }
    }
}
