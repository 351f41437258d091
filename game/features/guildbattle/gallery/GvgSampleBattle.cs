/*
 * Fills the battle's data manager with two made-up guilds, so that the stage and HUD have
 * something to read. Hold must come first, as it sets the guilds and members that MovePoints and
 * LetStand then change in place. Nothing here redraws anything, so the caller has to tell the
 * stage after a change.
 */
using Duzoru.Config.GvgBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Manager.GvgBattle;
using LumoCommon.Core.Local;

namespace Duzoru.Controller.GvgBattle;

/// <summary>A battle that no server knows of: two guilds of eight, standing still.</summary>
public static class GvgSampleBattle
{
    public const int OwnGuildId = 1, EnemyGuildId = 2, StatueHp = 50000;

    /// <summary>
    /// Ranks 1 to 5 are the front row and 6 to 8 the back. LetStand and the party sequence both go
    /// by this.
    /// </summary>
    const int FrontRow = 5, FullHp = 12000;

    /// <summary>
    /// The length also sets the size of both guilds and the step between their user ids.
    /// </summary>
    static readonly string[] names = ["あなた", "こもれび", "ドレミ", "うたこ", "Rin", "ほうじ茶", "フーガ", "新月"];

    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    public static void Hold(int eventType, DateTime now)
    {
        IGvgBattleConfig config = new GvgBattleDefalutConfig();
        Held.Refill(new()
        {
            gvgData = new() { ownGuildDataId = OwnGuildId, enemyGuildDataId = EnemyGuildId, siegeMode = (int)GvgBattleSiegeMode.Field },
            general = new()
            {
                time = now, startTime = now, timeLimit = now.AddMinutes(10), eventType = eventType,
                backgroundAssetBundleName = config.GvgNormalBackgroundAssetBumdleName,
                backgroundRevivalAssetBundleName = config.GvgNormalBackgroundRevivalAssetBumdleName,
            },
            guild =
            [
                new() { guildDataId = OwnGuildId, side = 1, guildName = "こもれび合唱団", favoriteQiraMember = 19, point = 118400 },
                new() { guildDataId = EnemyGuildId, side = 2, guildName = "はちみつ茶会", favoriteQiraMember = 4, point = 126900 },
            ],
            siege = new() { guildDataId = OwnGuildId, hp = StatueHp, maxHp = StatueHp },
            card = [],
        });
        // The ids count from Held.user, so the user must be there by now.
        Held.gvgBattleGuildMember = [.. Members(OwnGuildId), .. Members(EnemyGuildId)];
    }

    /// <summary>A broken statue moves a fifth of its guild's points.</summary>
    public static void MovePoints(int fromGuildId)
    {
        // ToList copies the list but not the guilds in it, so the new points land in the held
        // data. Single throws if no guild has the id.
        var guilds = Held.gvgBattleGuild!.ToList();
        var moved = guilds.Single(guild => guild.guildDataId == fromGuildId).point / 5;
        // The share is worked out once before the loop, so one guild loses what the other gains.
        // From the first state, a loss by the rivals moves 126900 / 5 = 25380, which leaves them
        // 101520 and the player's guild 143780.
        foreach (var guild in guilds) guild.point += guild.guildDataId == fromGuildId ? -moved : moved;
    }

    /// <summary>So many of the player's front row stand, and the others lie.</summary>
    public static void LetStand(int count)
    {
        // A count of 2 gives ranks 1 and 2 full HP and sets ranks 3 to 5 to 0. With 0 all five
        // lie. The back row and the rivals are not touched.
        foreach (var member in Held.gvgBattleGuildMember!)
            if (member is { guildDataId: OwnGuildId, memberRank: <= FrontRow }) member.hp = member.memberRank <= count ? FullHp : 0;
    }

    static IEnumerable<GvgBattleGuildMemberRecord> Members(int guildId)
    {
        // The costumes are picked by a remainder of their count, so the table must not be empty.
        var costumes = Rdb.Instance.GetDataSync<CostumeMstRecord>();
        // User ids run on without a gap. If the player's id is 100, her guild has 100 to 107 and
        // the rivals 108 to 115, with the player herself at rank 1. The remainders spread the
        // other values within their ranges: roles go 2, 3, 1 over ranks 1 to 3, and the favourite
        // member stays within 1 to 30, such as (11 + 7) % 30 + 1 = 19 for the player.
        return Enumerable.Range(1, names.Length).Select(rank => new GvgBattleGuildMemberRecord
        {
            userId = Held.user!.userId + (guildId - 1) * names.Length + rank - 1, guildDataId = guildId, memberRank = rank,
            name = guildId == OwnGuildId ? names[rank - 1] : $"ライバル{rank}", roleType = rank % 3 + 1, hp = FullHp, maxHp = FullHp,
            partySequence = (int)(rank <= FrontRow ? PartySequenceType.Front : PartySequenceType.Back), isParticipating = 1,
            favoriteQiraMember = (guildId * 11 + rank * 7) % 30 + 1,
            currentCostumeMstId = costumes[(guildId * 5 + rank) % costumes.Count].costumeMstId,
        });
    }
}
