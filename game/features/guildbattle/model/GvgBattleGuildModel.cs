using Duzoru.Config;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.Art;
using Engine;
using Zephan;
using static Duzoru.Data.GvgBattle.GvgBattleSiegeMode;

namespace Duzoru.Model.GvgBattle;

public enum GvgBattleGuildSide { Lhs = 1, Rhs = 2 }

/// <summary>One of the two guilds, with its art and its view of a siege.</summary>
public sealed class GvgBattleGuildModel(GvgBattleGuildRecord guild, GvgBattleArtRecord? art, GvgBattleValue? gvg,
    GvgBattleSiegeValue? siege)
{
    public int GuildDataId => guild.guildDataId;
    public string GuildName => guild.guildName ?? "";
    public GvgBattleGuildSide Side => (GvgBattleGuildSide)guild.side;
    public int FavoriteQiraMember => guild.favoriteQiraMember;
    public int Point => guild.point;
    public int ParticipatingNum => guild.participatingNum;
    public int TotalNum => guild.totalNum;
    public int CardBonusRatio => guild.cardBonusRatio;
    public int GuildMasterUserId => guild.guildMasterUserId;
    public int[] GuildSubmasterUserIdArray => guild.guildSubmasterUserIdArray ?? [];

    public int ComboCount => guild.comboCount;
    public int ComboRate => guild.comboRate;
    public DateTime ComboResetTime => guild.comboResetTime;
    public bool IsMaxComboCount => ComboCount == LoadedConfig.GvgTotalComboCountMax;
    public bool IsComboQira => guild.enableComboQira > 0;
    public DateTime ComboQiraEndTime => guild.comboQiraEndTime;

    /// <summary>0 while it has none.</summary>
    public int ArtMstId => art?.artMstId ?? 0;

    public string ArtName => art?.name ?? "";
    public DateTime ArtStartTime => art?.startTime ?? default;
    public DateTime ArtEndTime => art?.endTime ?? default;
    public int ArtInitiatorId => art?.initiator ?? 0;
    [Spare] public int ArtPrepareSecond => ArtMstModelRepository.Instance.GetByArtId(ArtMstId)?.LeadTime ?? 0;
    [Spare] public int ArtDurationSecond => ArtMstModelRepository.Instance.GetByArtId(ArtMstId)?.Duration ?? 0;

    /// <summary>The server tells one mode for the battle; what it means to a guild depends on who attacks.</summary>
    public GvgBattleSiegeMode SiegeMode => siege == null ? Field : (GvgBattleSiegeMode?)gvg?.siegeMode switch
    {
        Siege or Recovery => Statue == null ? Siege : Recovery,
        TransitionOffensive or TransitionDefensive => Statue == null ? TransitionOffensive : TransitionDefensive,
        TransitionNormal => TransitionNormal,
        _ => Field,
    };

    /// <summary>It strikes the enemy's statue, or is about to.</summary>
    public bool IsBesieging => SiegeMode is Siege or TransitionOffensive;

    /// <summary>It is in the recovery room, or on its way there.</summary>
    public bool IsBesieged => SiegeMode is Recovery or TransitionDefensive;

    // These tell of its own statue, and so nothing for the attacker.
    public int SiegeHp { get => Statue?.hp ?? 0; set => Statue?.hp = value; }
    public int SiegeMaxHp => Statue?.maxHp ?? 0;
    [Spare] public DateTime SiegeStartTime => Statue?.startTime ?? default;
    public DateTime SiegeEndTime => Statue?.endTime ?? default;

    GvgBattleSiegeValue? Statue => siege?.guildDataId == GuildDataId ? null : siege;

    public bool IsPrepareArt() => art?.IsPrepareArt() ?? false;
    public bool IsPlayArt() => art?.IsPlayArt() ?? false;
}

public sealed class GvgBattleGuildModelFactory : ZephanSingleton<GvgBattleGuildModelFactory>
{
    /// <summary>Without a record the model is that of an empty guild.</summary>
    public GvgBattleGuildModel Create(GvgBattleGuildRecord? record, GvgBattleArtRecord? art, GvgBattleValue? gvg,
        GvgBattleSiegeValue? siege)
    {
        if (record == null) Log.Error("guild data not found");
        return new(record ?? new(), art, gvg, siege);
    }
}

public sealed class GvgBattleGuildModelRepository : ZephanSingleton<GvgBattleGuildModelRepository>
{
    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    public GvgBattleGuildModel FindOwn() => Make(Held.gvgBattle?.ownGuildDataId ?? 0);

    public GvgBattleGuildModel FindEnemy() => Make(Held.gvgBattle?.enemyGuildDataId ?? 0);

    public GvgBattleGuildModel? FindByGuildDataId(int id) => Record(id) == null ? null : Make(id);

    /// <summary>Each tick brings a new record of the siege, and a model that is older still writes into the one before.</summary>
    public void Save(GvgBattleGuildModel model)
    {
        if (Held.gvgBattleSiege is { } siege && siege.guildDataId != model.GuildDataId) siege.hp = model.SiegeHp;
    }

    internal static GvgBattleGuildRecord? Record(int id) => Held.gvgBattleGuild?.FirstOrDefault(guild => guild.guildDataId == id);

    static GvgBattleGuildModel Make(int id) => GvgBattleGuildModelFactory.Instance.Create(
        Record(id), Held.gvgBattleArt.Find(art => art.guildDataId == id), Held.gvgBattle, Held.gvgBattleSiege);
}
