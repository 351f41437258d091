/*
 * Limits, sort keys, orders and filters for choosing coaches, with the words the player sees
 * attached to the enum members as labels.
 */
using LumoCommon.Util;

namespace Duzoru.Config.Coach;

public static class CoachConfig
{
    public const int MAX_VIEW_COUNT = 10;
    public const int MAX_SELECT_COUNT = 4;
}

public enum CoachSortingType
{
    [EnumString("コーチLv")] Level,
    [EnumString("戦闘力")] CombatPower,
    [EnumString("火属性所持数")] FireAttributePossessionNumber,
    [EnumString("水属性所持数")] WaterAttributePossessionNumber,
    [EnumString("風属性所持数")] WindAttributePossessionNumber,
}

public enum CoachOrderType
{
    [EnumString("昇順")] Ascending,
    [EnumString("降順")] Descending,
}

public enum CoachFilteringType
{
    /// <summary>
    /// Off is -1 because 0 is already Attack. JobRoleType below counts from 1, so a plain cast
    /// shifts the role: 1 is Heal here but Attack there.
    /// </summary>
    [EnumString("OFF")] Off = -1,
    [EnumString("攻撃")] Attack = 0,
    [EnumString("回復")] Heal = 1,
    [EnumString("支援")] Support = 2,
}

// JobConfig.JobRoleType, by the names of the filter.
public enum JobRoleType
{
    [EnumString("攻撃")] Attack = 1,
    [EnumString("回復")] Heal = 2,
    [EnumString("支援")] Support = 3,
}
