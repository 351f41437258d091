using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestOutBattle;

namespace Server.Quest;

sealed class ChosenBands
{
    /// The event, by the Monday of its week.
    public Dictionary<DateTime, int> ByWeek { get; set; } = [];
}

/// An event may be held twice, for two bands of levels. The caller's first start chooses one, and it stays hers for the week
/// whatever level she reaches.
sealed class Bands(Call call)
{
    readonly Dictionary<DateTime, int> byWeek = call.Player.Get<ChosenBands>().ByWeek;

    int Chosen => byWeek.GetValueOrDefault(call.Calendar.Monday);

    public static bool IsBand(QuestEventMstRecord? row) => row != null && (row.minLevel != 0 || row.maxLevel != 0);

    /// Refuses a band that isn't the caller's.
    public void Choose(QuestEventMstRecord row)
    {
        if (!IsBand(row) || Chosen == row.questEventMstId) return;
        const int code = NetErrorCode.QUEST_EVENT_JOIN_ERROR;
        Require.That(Chosen == 0, "同イベントの別エリアに参加済みのためプレイできません", code);
        Require.Within(call.User.level, row.minLevel, row.maxLevel > 0 ? row.maxLevel : int.MaxValue, "コーチLv.が参加条件に合いません", code);
        byWeek[call.Calendar.Monday] = row.questEventMstId;
    }

    /// <param name="shown">The event whose stages the caller is looking at.</param>
    public QuestOutBattleApi.QuestRankingEventInfo Info(QuestEventMstRecord? shown) => new()
    {
        choiceQuestEventMstId = Chosen,
        isPopupView = IsBand(shown) && Chosen == 0,
        popupMessage = new()
        {
            title = "エリア選択の注意",
            description = "コーチLv.ごとに2つのエリアがあります。\nどちらかでクエストを始めると、\n今週はもう一方のエリアをプレイできません。",
        },
    };
}
