/*
 * Turns one guild row into the immutable Guild that the town starts from. The row holds no members
 * itself, so With is handed the fellow rows that belong to it, and derives roles and joining dates
 * from them.
 */
using Duzoru.Data.Guild;

namespace Server;

/// A row of town_guild.csv. Its members name it in their own rows.
sealed record TownGuildMstRecord(int TownGuildMstId, string Name, int Rank, int QiraMemberMstId, int[] Slots, bool IsRecruiting,
    bool IsAutoAccept, int PowerType, int JoinType, int StyleType, int ActionTypes, DateTime Founded, string Description,
    string RecruitComment, string BattleCall, string Plan)
{
    const int DaysBetweenArrivals = 9;

    /// <summary>
    /// The key is false for the master, which sorts first, and the stable sort leaves the others in
    /// the order given. The master joins on the founding day, the third member 2 * 9 = 18 days
    /// later. Slots must hold distinct indexes, because their bits are added up.
    /// </summary>
    public Guild With(IEnumerable<FellowMstRecord> members) => new()
    {
        Id = TownGuildMstId,
        Name = Name,
        Description = Description,
        Founded = Founded,
        Members =
        [
            .. members.OrderBy(fellow => fellow.GuildRole != (int)GuildRoleMstEnum.Master).Select((fellow, i) =>
                new Membership(fellow.FellowMstId, (GuildRoleMstEnum)fellow.GuildRole, Founded.AddDays(i * DaysBetweenArrivals))),
        ],
        Rank = Rank,
        FavoriteMember = QiraMemberMstId,
        Slots = Slots.Sum(index => BattleSlot.All[index].Bit),
        IsRecruiting = IsRecruiting,
        IsAutoAccept = IsAutoAccept,
        PowerType = PowerType,
        JoinType = JoinType,
        StyleType = StyleType,
        ActionTypes = ActionTypes,
        RecruitComment = RecruitComment,
        Plan = Plan,
        BattleCall = BattleCall,
    };
}
