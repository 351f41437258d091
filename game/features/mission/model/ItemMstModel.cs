using Duzoru.Data.Mst;
using Zephan.Http.Util;

namespace Duzoru.Model.Item;

/// <summary>A kind of item, whether the player has any or not.</summary>
public sealed class ItemMstModel(ItemMstRecord itemMstRecord)
{
    public int ItemMstId => itemMstRecord.itemMstId;
    public string Name => itemMstRecord.name ?? "";
    public string Description => WithLineEnds(itemMstRecord.description);
    public string NoticeDescription => WithLineEnds(itemMstRecord.noticeDescription);
    public int Rarity => itemMstRecord.rarity;
    public int MaxNum => itemMstRecord.maxNum;
    public string? ResourceName => itemMstRecord.resourceName;
    public string? AssetBundleName => itemMstRecord.assetBundleName;

    /// <summary>A <see cref="Config.Battle.BattleConfig.ItemType"/>.</summary>
    public int Type => itemMstRecord.type;

    /// <summary>A <see cref="Config.Battle.BattleConfig.ItemEffectType"/>.</summary>
    public int EffectType => itemMstRecord.effectType;
    public int EffectValue => itemMstRecord.effectValue;

    /// <summary>Where it is spent, for items that aren't used from the list.</summary>
    public string? TransitionSceneName => itemMstRecord.transitionSceneName;
    public int TransitionSceneTargetId => itemMstRecord.transitionSceneTargetId;

    public DateTime StartTime => itemMstRecord.startTime;
    public DateTime EndTime => itemMstRecord.endTime;

    /// <summary>Within its period, both ends included. An end that isn't set is open.</summary>
    public bool IsUseItem() => StartTime <= ServerTime.Now && (EndTime == DateTime.MinValue || ServerTime.Now <= EndTime);

    static string WithLineEnds(string? text) => text?.Replace("\\n", "\n", StringComparison.Ordinal) ?? "";
}
