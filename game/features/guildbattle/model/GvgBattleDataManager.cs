using Duzoru.Data.GvgBattle;
using Duzoru.Data.User;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// The guild battle that goes on, in the server's own records. Answers replace them and pushes change them in place; models are views
/// of them, so a model that is kept across a new answer goes on showing the old one.
/// </summary>
public sealed class GvgBattleDataManager : ZephanSingleton<GvgBattleDataManager>
{
    public IEnumerable<GvgBattleCardRecord>? gvgBattleCard { get; set; }
    public IEnumerable<GvgBattleCounterFlagRecord>? gvgBattleCounterFlag { get; set; }
    public IEnumerable<GvgBattleGuildMemberRecord>? gvgBattleGuildMember { get; set; }
    public IEnumerable<GvgBattleGuildRecord>? gvgBattleGuild { get; set; }
    public IEnumerable<GvgBattleHistoryRecord>? gvgBattleHistory { get; set; }
    public IEnumerable<GvgBattleUserArtRecord>? gvgBattleUserArt { get; set; }
    public List<GvgBattleSharedFromUserRecord> gvgBattleSharedFromUser { get; } = [];

    /// <summary>One for each guild.</summary>
    public List<GvgBattleArtRecord> gvgBattleArt { get; } = [];

    public GvgBattleGeneralValue? gvgBattleGeneral { get; set; }

    /// <summary>The siege that runs, or else the last one.</summary>
    public GvgBattleSiegeValue? gvgBattleSiege { get; set; }

    public GvgBattleValue? gvgBattle { get; set; }

    /// <summary>The player, read anew for each battle: after a data transfer she is somebody else.</summary>
    public UserDataRecord? user { get; set; }

    public void Clear()
    {
        gvgBattleGeneral = null;
        gvgBattleSiege = null;
        gvgBattle = null;
        gvgBattleCard = null;
        gvgBattleCounterFlag = null;
        gvgBattleHistory = null;
        gvgBattleUserArt = null;
        (gvgBattleGuildMember, gvgBattleGuild) = (null, null);
        user = Rdb.Instance.GetDataSync<UserDataRecord>().FirstOrDefault();
        gvgBattleArt.Clear();
        gvgBattleSharedFromUser.Clear();
    }

    /// <summary>Forgets all, and holds this battle if there is one.</summary>
    public void Refill(GvgBattleGetInfoData? battle)
    {
        Clear();
        if (battle == null) return;
        gvgBattleArt.AddRange(battle.art ?? []);
        gvgBattle = battle.gvgData;
        gvgBattleGeneral = battle.general;
        gvgBattleSiege = battle.siege;
        gvgBattleGuild = battle.guild;
        gvgBattleGuildMember = battle.member;
        gvgBattleCard = battle.card;
        gvgBattleCounterFlag = battle.counterFlag;
    }

    /// <summary>Notes whom a member aims at.</summary>
    public void ShareTarget(GvgBattleSharedFromUserRecord told)
    {
        if (gvgBattleSharedFromUser.Find(known => known.userId == told.userId) is { } known) known.Load(told);
        else gvgBattleSharedFromUser.Add(told);
    }
}
