/*
 * Turns taps on the ranking's buttons into calls on an event handler, without deciding anything
 * itself. The type and detail buttons pass on whatever their fields hold at the time of the tap,
 * so the view that builds them has to call their setters first. The mode button needs no such
 * call, as its value is authored with it.
 */
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.GvgBattleEvent;

public sealed class GvgBattleEventRankingTypeButton : BaseButton<IGvgBattleEventRankingTypeButtonEventHandler>
{
    PopupView? popupView;
    /// <summary>
    /// Given with the popup in every tap, so that one handler method serves all the type buttons.
    /// </summary>
    GuildBattleEventRankingType guildBattleEventRankingType;

    public void SetRankingType(GuildBattleEventRankingType type) => guildBattleEventRankingType = type;
    public void SetPopup(PopupView popup) => popupView = popup;

    public override void Execute(IGvgBattleEventRankingTypeButtonEventHandler controller) =>
        controller.OnClickGvgBattleEventRankingTypeButton(guildBattleEventRankingType, popupView!);
}

public sealed class GvgBattleEventRankingModeButton : BaseButton<IGvgBattleEventRankingTypeButtonEventHandler>
{
    [Authored] GuildBattleEventRankingMode guildBattleEventRankingMode;

    public override void Execute(IGvgBattleEventRankingTypeButtonEventHandler controller) =>
        controller.OnClickGvgBattleEventRankingModeButton(guildBattleEventRankingMode);
}

public sealed class GvgBattleEventRankingDetailButton : BaseButton<IGvgBattleEventRankingDetailButtonEventHandler>
{
    int guildDataId;
    bool isDeleted;

    public void SetGuildDataId(int guildDataId) => this.guildDataId = guildDataId;
    public void SetIsDeleted(bool isDeleted) => this.isDeleted = isDeleted;

    /// <summary>
    /// The deleted flag goes along with the id, which leaves it to the handler how to treat a guild
    /// that is gone.
    /// </summary>
    public override void Execute(IGvgBattleEventRankingDetailButtonEventHandler controller) =>
        controller.OnClickVisitGuild(guildDataId, isDeleted);
}
