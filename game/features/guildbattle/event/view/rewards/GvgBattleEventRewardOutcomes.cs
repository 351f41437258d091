/*
 * Sorts rewards into a win area and a lose area. The shared base picks the parent by result and
 * makes the item there; the two subclasses feed it, one from a single record of the box event, the
 * other from the models of one guild rank. Both then load the item's picture in a coroutine.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.GvgOutBattle;
using Engine;
using static Duzoru.Model.GvgOutBattle.GvgRewardMstModel;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What a win and a loss bring. A draw isn't listed.</summary>
public abstract class GvgBattleEventRewardOutcomes : GvgBattleEventRewardScrollViewBase
{
    [Authored] Node winRewardPartsParent = null!;
    [Authored] Node loseRewardPartsParent = null!;
    [Authored] GvgBattleEventRewardItemParts rewardItemParts = null!;

    /// <summary>
    /// Null means that the result is neither a win nor a loss and nothing was made, so callers must
    /// test it before they load.
    /// </summary>
    protected GvgBattleEventRewardItemParts? AddItem(int result) => (GvgResult)result switch
    {
        GvgResult.Win => rewardItemParts.Make(winRewardPartsParent),
        GvgResult.Lose => rewardItemParts.Make(loseRewardPartsParent),
        _ => null,
    };
}

/// <summary>In a battle of the box event.</summary>
public sealed class GvgBattleEventRewardRankPartsView : GvgBattleEventRewardOutcomes
{
    public static IEnumerator SetRewardData(GvgBattleEventRewardItemParts item, GvgWarMootEventParticipationRewardListRecord record) =>
        item.Load(new(record.objectType, record.objectId, record.num), "×", GetObjectData);

    public void SetData(GvgWarMootEventParticipationRewardListRecord record)
    {
        if (AddItem(record.result) is not { } item) return;
        // Set only for the box event; the rank lists keep the item's own line setting.
        item.SetSingleLine();
        Pictures.RunWithScene(SetRewardData(item, record));
    }
}

/// <summary>For the guilds of one rank.</summary>
public sealed class GvgBattleEventRewardRankListPartsView : GvgBattleEventRewardOutcomes
{
    [Authored] Node currentRankBadgeImage = null!;

    public static IEnumerator SetRewardData(GvgBattleEventRewardItemParts item, GvgRewardMstModel model) =>
        item.Load(model.Reward, "×", GetObjectData);

    public void SetData(IEnumerable<GvgRewardMstModel>? models, bool isCurrentRankBadge, bool isJoinGuild)
    {
        // Null models count as an empty list, so the badge below is still set for a rank without
        // rewards.
        foreach (var model in models ?? [])
            if (AddItem(model.Result) is { } item) Pictures.RunWithScene(SetRewardData(item, model));
        // The badge needs both flags: a matching rank alone doesn't show it for a player without a
        // guild.
        SetCurrentRankingBadge(isJoinGuild && isCurrentRankBadge);
    }

    public void SetCurrentRankingBadge(bool isShown) => currentRankBadgeImage.Active = isShown;
}
