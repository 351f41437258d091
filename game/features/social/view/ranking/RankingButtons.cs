/*
 * Buttons that each carry one value and pass it to the matching method of the scene's handler. The
 * value is authored or given through SetValue, and Execute reads it at the moment of the press, so
 * the latest one counts.
 */
using Duzoru.Config.Guild;
using Duzoru.EventHandler.Ranking;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.Ranking;

/// <summary>A button that hands one value to the scene.</summary>
public abstract class RankingButton<THandler, TValue> : BaseButton<THandler> where THandler : class where TValue : struct
{
    /// <summary>
    /// Optional, because rows and popups set it in code.
    /// </summary>
    [Authored(Optional = true)] protected TValue value;

    /// <summary>
    /// Looked up anew at each read. Null for a button outside a popup, so handlers must be ready
    /// for that.
    /// </summary>
    protected PopupView? popupView => Node.FindUp<PopupView>();

    public void SetValue(TValue value) => this.value = value;
}

public sealed class GuildRankingModeButton : RankingButton<IGuildRankingButtonEventHandler, GuildRankingMode>
{
    public override void Execute(IGuildRankingButtonEventHandler controller) => controller.OnGuildRankingModeButton(value);
}

/// <summary>
/// Carries a period. Inside the period popup this is the decide button, and the popup goes along
/// with the value.
/// </summary>
public sealed class GuildRankingTypeButton : RankingButton<IGuildRankingButtonEventHandler, GuildRankingPeriodType>
{
    public override void Execute(IGuildRankingButtonEventHandler controller) => controller.OnGuildRankingTypeButton(value, popupView);
}

public sealed class GuildRankingButton : RankingButton<IGuildRankingButtonEventHandler, GuildRankType>
{
    public override void Execute(IGuildRankingButtonEventHandler controller) => controller.OnGuildRankButton(value, popupView);
}

public sealed class GuildDetailButton : RankingButton<IRankingGuildDetailEventHandler, int>
{
    public override void Execute(IRankingGuildDetailEventHandler controller) => controller.OnVisitGuild(value);
}

public sealed class GuildMasterButton : RankingButton<IRankingGuildMasterEventHandler, int>
{
    public override void Execute(IRankingGuildMasterEventHandler controller) => controller.OnVisitProfile(value);
}

/// <summary>
/// Leads to a profile as GuildMasterButton does, but by the event ranking's handler.
/// </summary>
public sealed class QuestRankingEventCardButton : RankingButton<IQuestRankingEventEventHandler, int>
{
    public override void Execute(IQuestRankingEventEventHandler controller) => controller.OnVisitProfile(value);
}
