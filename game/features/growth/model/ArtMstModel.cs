using Duzoru.Data.Mst;

namespace Duzoru.Model.Art;

/// <summary>What a ring teaches its bearer.</summary>
public sealed class ArtMstModel(ArtMstRecord artMstRecord)
{
    public string? Name => artMstRecord.name;
    public int JobMstId => artMstRecord.jobMstId;
}
