/*
 * Gives read access to an area's master row, with empty strings for missing texts. A lookup that
 * finds nothing still yields a model, so callers test IsNullRecord instead of null before they
 * read anything else.
 */
using Duzoru.Data.Mst;
using Zephan;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>An area of a map. An area that doesn't exist has a model too, which only tells that.</summary>
public sealed class QuestAreaMstModel(QuestAreaMstRecord? record)
{
    /// <summary>
    /// The check sits here and not in the constructor, so a model without a record can be made and
    /// passed on; it throws at the first property read through Row.
    /// </summary>
    QuestAreaMstRecord Row => record ?? throw new InvalidOperationException("There is no such area: ask IsNullRecord first");

    public bool IsNullRecord => record == null;
    public int QuestAreaMstId => Row.questAreaMstId;
    public int QuestMapMstId => Row.questMapMstId;
    public string Name => Row.name ?? "";
    public string Description => Row.description ?? "";
    public string AssetBundleName => Row.assetBundleName ?? "";
    [Spare] public string BgResourceName => Row.bgResourceName ?? "";
    public string Bgm => Row.bgm ?? "";
    public string CueSheetName => Row.cueSheetName ?? "";
    public string CueName => Row.cueName ?? "";
}

public sealed class QuestAreaMstModelFactory : ZephanSingleton<QuestAreaMstModelFactory>
{
    public QuestAreaMstModel Create(QuestAreaMstRecord? record) => new(record);
}
