using LumoCommon.Util;

namespace Duzoru.Model.Art;

/// <summary>Whom an art reaches.</summary>
public enum ArtRangeType
{
    [EnumString("敵全体")] EnemyWhole = 1,
    [EnumString("味方全体")] PlayerWhole = 2,
    [EnumString("敵味方全体")] BothWhole = 3,

    /// <summary>Nobody in a battle: the row adds to its bearer for good.</summary>
    [EnumString("能力加算")] Additive = 4,

    [EnumString("味方前衛全体")] FrontPlayerWhole = 5,
    [EnumString("味方後衛全体")] BackPlayerWhole = 6,
    [EnumString("敵前衛全体")] FrontEnemyWhole = 7,
    [EnumString("敵後衛全体")] BackEnemyWhole = 8,
    [EnumString("特殊")] Special = 9,
}
