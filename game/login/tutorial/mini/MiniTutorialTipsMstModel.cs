/*
 * Wraps a stored page of an explanation for display, and builds such pages from rows. Missing
 * texts become empty ones, so the view needs no check for null.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Tutorial;

/// <summary>A page of a first explanation.</summary>
public sealed class MiniTutorialTipsMstModel(MiniTutorialTipsMstRecord record)
{
    /// <summary>
    /// Handed on whole, because the asset loader takes the row and not the model.
    /// </summary>
    public MiniTutorialTipsMstRecord Record => record;
    [Spare] public int MiniTutorialTipsMstId => record.miniTutorialTipsMstId;
    public int MiniTutorialMstId => record.miniTutorialMstId;
    public string Title => record.title ?? "";
    public string Tips => record.tips ?? "";

    /// <summary>The page with the highest comes first.</summary>
    public int Priority => record.priority;

    public string? ResourceName => record.resourceName;
    public string? AssetBundleName => record.assetBundleName;
}

public sealed class MiniTutorialTipsMstModelFactory()
    : ModelFactory<MiniTutorialTipsMstModelFactory, MiniTutorialTipsMstRecord, MiniTutorialTipsMstModel>(static row => new(row))
{
    /// <summary>
    /// Keeps the order of the rows; sorting by Priority is left to the popup.
    /// </summary>
    public List<MiniTutorialTipsMstModel> Create(IEnumerable<MiniTutorialTipsMstRecord> records) => [.. records.Select(row => Create(row))];
}
