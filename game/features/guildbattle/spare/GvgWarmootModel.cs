/*
 * Gives read-only access to the master row of a kind of guild battle: its event texts, its result
 * presentation and its battle assets and music. The model stores nothing but the row, and the
 * factory makes one model from one row.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.GvgBattle;

/// <summary>How a kind of guild battle presents itself.</summary>
public sealed class GvgWarmootModel(GvgWarmootMstRecord row)
{
    public int GvgWarmootMstId => row.gvgWarmootMstId;
    /// <summary>
    /// Only ids 1 and 2 are told apart; for any other id both this and IsWarMoot are false.
    /// </summary>
    public bool IsNormalBattle => GvgWarmootMstId == 1;
    public bool IsWarMoot => GvgWarmootMstId == 2;

    public string? EventName => row.eventName;
    public string? EventText => row.eventText;
    public string? AssetBundleName => row.assetBundleName;
    public int AnnounceMstId => row.announceMstId;
    public DateTime CreatedTime => row.createdTime;

    public int ResultType => row.resultType;
    public string? ResultTitle => row.resultTitle;
    public string? ResultText => row.resultText;
    public string? ResultAssetBundleName => row.resultAssetBundleName;
    public int ResultMemberRankingNum => row.resultMemberRankingNum;

    public string? BattleAssetBundleName => row.battleAssetBundleName;
    public string? BattleCueSheetName => row.battleCueSheetName;
    public string? BattleCueName => row.battleCueName;
}

/// <summary>
/// The base class is given just the step from row to model.
/// </summary>
public sealed class GvgWarmootModelFactory() : ModelFactory<GvgWarmootModelFactory, GvgWarmootMstRecord, GvgWarmootModel>(
    static row => new(row));
