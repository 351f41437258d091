/*
 * Builds the popup that offers the types of ranking. Show makes a row for each type the event
 * allows, then lets the base class show the popup. Each row's button is given this popup, so that
 * the handler of a tap receives it too. The rows are kept so that SetButtonStatus can mark another
 * type as the current one.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Asks which ranking to show. Only the festival ranks members.</summary>
public sealed class GvgBattleEventRankingTypePopupParts : PopupView
{
    public sealed record InitData(GuildBattleEventRankingType gvgBattleEventRankingType, int eventType);

    readonly List<GvgBattleEventRankingTypeParts> gvgBattleEventTypeButtonPartsList = [];

    [Authored] Node gvgBattleEventRankingTypeListParts = null!;
    [Authored] GvgBattleEventRankingTypeParts gvgBattleEventRankingTypeButtonPrefab = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends here, before base.Show, so the popup does not appear.
        if (data is not InitData choice) return;
        Initialize(choice.gvgBattleEventRankingType, choice.eventType);
        base.Show(container, data, action);
    }

    /// <summary>
    /// Call it once for an instance, as it only adds rows.
    /// </summary>
    public void Initialize(GuildBattleEventRankingType current, int eventType)
    {
        // For these two event types Member is left out below; any other number gets every type.
        var isOfGuilds = (GvgBattleEventType)eventType is GvgBattleEventType.KestraBattle or GvgBattleEventType.GuildBoxGacha;
        foreach (var type in Enum.GetValues<GuildBattleEventRankingType>())
        {
            if (isOfGuilds && type == GuildBattleEventRankingType.Member) continue;
            var row = gvgBattleEventRankingTypeButtonPrefab.Make(gvgBattleEventRankingTypeListParts);
            row.Initialize(type, GetGuildBattleEventRankingTypeLabel(type));
            row.Choice.SetPopup(this);
            gvgBattleEventTypeButtonPartsList.Add(row);
        }
        // Comes after the loop because it goes through the rows made there.
        SetButtonStatus(current);
    }

    public void SetButtonStatus(GuildBattleEventRankingType current) =>
        gvgBattleEventTypeButtonPartsList.ForEach(row => row.SetButtonStatus(current));
}
