using Duzoru.Data.LovePoint;
using Duzoru.Data.Mst;

namespace Server.Members;

sealed class LoveLevels
{
    /// Only the members with whom the player has any points.
    public Dictionary<int, Standing> ByMember { get; set; } = [];
}

/// How close the caller is to each member.
sealed class Love(Call call)
{
    static readonly Standing Strangers = new(Level: 1, Exp: 0);

    readonly Dictionary<int, Standing> levels = call.Player.Get<LoveLevels>().ByMember;

    /// A row for every current member: a client asks again for whomever it misses.
    public IEnumerable<LovePointDataRecord> All =>
        [.. call.Master.Rows<QiraMemberMstRecord>().Where(member => !member.isDeleted).Select(member => Show(member.qiraMemberMstId))];

    /// What counts for the coach's HP: the bonus of her first favourite.
    public int HpBonus => Show(call.User.favoriteQiraMember1).hpBonus;

    public Standing With(int member) => levels.GetValueOrDefault(member, Strangers);

    /// What lies between a level and the next; 0 at the top.
    public int Needed(int level) => Row(level).levelUpExp;

    /// Levels never fall, so each one's reward is sent once for a member.
    public (Standing Before, Standing After) Add(int member, int points)
    {
        var before = With(member);
        var after = levels[member] = before.After(points, Needed);
        var name = call.Master.Row<QiraMemberMstRecord>(member).name;
        foreach (var row in call.Master.Rows<LovePointRewardMstRecord>().Where(row => row.level > before.Level && row.level <= after.Level))
            new Presents(call).Send(new(row.objectType, row.objectId, row.num), $"{name}との親密度Lv.{row.level}のお祝い");
        return (before, after);
    }

    public LovePointDataRecord Show(int member)
    {
        var (level, exp) = With(member);
        return new() { qiraMemberMstId = member, level = level, exp = exp, hpBonus = Row(level).hpBonusValue };
    }

    LovePointLevelUpMstRecord Row(int level) => call.Master.Row<LovePointLevelUpMstRecord>(level);
}
