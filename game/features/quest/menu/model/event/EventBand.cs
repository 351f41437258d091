using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>An event may be held in several areas, each for a band of levels. A coach plays in one of them only.</summary>
public static class EventBand
{
    public enum Fit { Hers, OtherChosen, TooLow, TooHigh }

    /// <summary>A band that the player has chosen stays hers whatever her level becomes.</summary>
    public static Fit Of(QuestEventMstModel held, QuestRankingEventInfo? info, int level)
    {
        var chosen = info?.choiceQuestEventMstId ?? 0;
        if (held is { MinLevel: 0, MaxLevel: 0 } || chosen == held.QuestEventMstId) return Fit.Hers;
        if (chosen != 0) return Fit.OtherChosen;
        if (held.MaxLevel >= 1 && level > held.MaxLevel) return Fit.TooHigh;
        return level < held.MinLevel ? Fit.TooLow : Fit.Hers;
    }
}
