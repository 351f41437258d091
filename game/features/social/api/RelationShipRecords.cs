using Duzoru.Data.RelationShip;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.RelationShip;

/// <summary>How the player stands to another coach. The names travel as text.</summary>
public enum RelationShipEnum
{
    FOLLOW = 0,
    FOLLOWED = 1,

    /// <summary>They follow each other.</summary>
    FRIEND = 2,
    BLOCK = 3,
    NONE = 4,
}

public static class RelationShips
{
    /// <summary>Whatever names no kind is none.</summary>
    public static RelationShipEnum Read(string? text) =>
        Enum.GetValues<RelationShipEnum>().FirstOrDefault(kind => kind.ToString() == text, RelationShipEnum.NONE);
}

public sealed class RelationShipDataListReq : AppReqBase
{
    public int targetUserId { get; set; }
    public string? relationship { get; set; }

    /// <summary>The kinds that a list is to hold.</summary>
    public string[]? relationShip { get; set; }
}

public sealed class RelationShipGetUserDataReq : AppReqBase
{
    public int playerId { get; set; }
}

public sealed class FriendPassDataReq : AppReqBase
{
    public int friendPass { get; set; }
}

public sealed class RelationShipDataListRes : AppResBase
{
    public RelationShipDataRecord[]? friendRelationshipDataRecordList { get; set; }
    public RelationshipConfig? relationshipConfig { get; set; }
    public int relationshipNum { get; set; }
}

public sealed class RelationShipTargetIdRes : AppResBase
{
    public int targetUserId { get; set; }
}

public sealed class RelationShipPassNumberRes : AppResBase
{
    public int passNumber { get; set; }
}
