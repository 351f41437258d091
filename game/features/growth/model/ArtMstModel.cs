using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using LumoCommon.Util;

namespace Duzoru.Model.Art;

/// <summary>What a ring teaches its bearer.</summary>
public sealed class ArtMstModel(ArtMstRecord artMstRecord)
{
    public string? Name => artMstRecord.name;
    public int JobMstId => artMstRecord.jobMstId;
    public string? Description => artMstRecord.description;
    [Spare] public string? LevelUpDescription => artMstRecord.levelUpDescription;

    /// <summary>Seconds until it takes effect.</summary>
    public int LeadTime => artMstRecord.leadTime;

    /// <summary>Seconds; 0 for one that is over at once.</summary>
    public int Duration => artMstRecord.duration;

    public int RangeType => artMstRecord.rangeType;
    public string RangeTypeName => Enum.IsDefined((ArtRangeType)RangeType) ? EnumString.ToLabel((ArtRangeType)RangeType) : "";
}

public sealed class ArtMstModelFactory() : ModelFactory<ArtMstModelFactory, ArtMstRecord, ArtMstModel>(static row => new(row));

public sealed class ArtMstModelRepository() : MstModelRepository<ArtMstModelRepository, ArtMstRecord, ArtMstModel>(
    static row => ArtMstModelFactory.Instance.Create(row), static row => row.artMstId)
{
    public ArtMstModel? GetByArtId(int artMstId) => Find(artMstId);

    /// <summary>The art that a ring is known for: its first that is used in battle.</summary>
    public ArtMstModel? GetArtMst(int jobMstId) => GetListByJobMstId(jobMstId).Find(art => art.RangeType != (int)ArtRangeType.Additive);

    public List<ArtMstModel> GetListByJobMstId(int jobMstId) => GetAll().FindAll(art => art.JobMstId == jobMstId);
    [Spare] public void DebugDeleteArtbMstRecord() => Rdb.Instance.DeleteAll<ArtMstRecord>();
}
