/*
 * Reads the stored choice of sorting and filtering and applies it to a list of coaches: Apply
 * filters first, then sorts by one number for each coach, and leaves the list it was given as it
 * is.
 */
using Duzoru.Config.Coach;
using Duzoru.Data.QuestOutBattle;
using Duzoru.View.QuestMenu;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>How the player has the candidates for helpers sorted and filtered.</summary>
public sealed record CoachConditions(CoachSortingType Sort, CoachOrderType Order, CoachFilteringType Filter)
{
    /// <summary>
    /// Read from the store at each access; where nothing is stored, a new value's defaults count.
    /// </summary>
    public static CoachConditions Stored
    {
        get
        {
            var sort = Kvs.Instance.GetDataSync<CoachSortConditionsValue>() ?? new();
            var filter = Kvs.Instance.GetDataSync<CoachFilterConditionsValue>() ?? new();
            return new(Known((CoachSortingType)sort.coachSortingType), Known((CoachOrderType)sort.coachOrderType),
                Known((CoachFilteringType)filter.coachFilteringType));
        }
    }

    /// <summary>Descending turns the whole list round, equal coaches included.</summary>
    public List<FriendListRecord> Apply(IEnumerable<FriendListRecord> candidates)
    {
        // OrderBy keeps equal coaches in their given order. With levels A 5, B 5 and C 7,
        // ascending gives A, B, C and descending C, B, A.
        var sorted = FilterFriendListRecord(candidates).OrderBy(KeyOf);
        return [.. Order == CoachOrderType.Descending ? sorted.Reverse() : sorted];
    }

    IEnumerable<FriendListRecord> FilterFriendListRecord(IEnumerable<FriendListRecord> candidates)
    {
        var role = (int)Role;
        return Filter == CoachFilteringType.Off ? candidates : candidates.Where(coach => coach.jobRoleType == role);
    }

    /// <summary>
    /// Off lands on Attack too, but the filter doesn't use the role then.
    /// </summary>
    JobRoleType Role => Filter switch
    {
        CoachFilteringType.Heal => JobRoleType.Heal,
        CoachFilteringType.Support => JobRoleType.Support,
        _ => JobRoleType.Attack,
    };

    /// <summary>
    /// A stored number that the enum doesn't have becomes its zero value.
    /// </summary>
    static T Known<T>(T stored) where T : struct, Enum => Enum.IsDefined(stored) ? stored : default;

    int KeyOf(FriendListRecord coach) => Sort switch
    {
        CoachSortingType.CombatPower => coach.totalPower,
        CoachSortingType.FireAttributePossessionNumber => coach.fireCardNum,
        CoachSortingType.WaterAttributePossessionNumber => coach.waterCardNum,
        CoachSortingType.WindAttributePossessionNumber => coach.windCardNum,
        _ => coach.level,
    };
}
