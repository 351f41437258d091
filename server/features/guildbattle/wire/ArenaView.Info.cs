/*
 * Builds the records that a client needs when it enters a battle: its settings, both guilds, their
 * members, the player's cards, the arts and the siege. Info gathers them all, while Cards and
 * Partners can also be read alone. What changes during the battle is taken from the Standing
 * methods that the ticks use too, so that the entering client and the next tick agree. Cards,
 * Partners and therefore Info read referee.Player, so the player must have a part in the battle.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Server.Battles;
using Server.Cards;

namespace Server.GuildBattle;

// All of a battle, for a client that enters it.
sealed partial class ArenaView
{
    /// <summary>
    /// Select passes each card's index on to Card, so the order of the member's Cards becomes the
    /// order in which the client shows them.
    /// </summary>
    public GvgBattleCardRecord[] Cards => [.. referee.Player.Cards.Select(Card)];

    /// <summary>
    /// Those of the player's guild who stand in the other row, whether present or not. With the
    /// player at rank 3 in a guild of 12, these are ranks 6 to 12, and only those who come forward
    /// are flagged as ready to change. With her in the rear they are ranks 1 to 5, all flagged.
    /// </summary>
    public GvgBattleChangeMemberData[] Partners =>
    [
        .. referee.Home.Members.Where(member => member.IsFront != referee.Player.IsFront).Select(member => new GvgBattleChangeMemberData
        {
            userId = member.Id,
            name = member.Name,
            cardMstId = member.Entrant.LeaderCard,
            maxHp = member.MaxHp,
            isAi = Standing(member).isAi,
            roleType = member.Entrant.Role,
            totalPower = member.Kit.Power,
            isFrontRowChange = Flag(member.IsFront || member.Entrant.ComesForward),
            level = member.Entrant.Level,
        }),
    ];

    /// <param name="bonusEventId">The running row of gvg_event.csv, or 0 if this battle counts for no event.</param>
    public GvgBattleGetInfoData Info(int bonusEventId) => new()
    {
        gvgData = new()
        {
            gvgDataId = meeting.Id,
            gvgRule = 1,
            battleNum = meeting.Term,
            ownGuildDataId = referee.Home.Id,
            enemyGuildDataId = referee.Away.Id,
            siegeMode = (int)referee.Mode,
            gvgEventMstId = bonusEventId,
        },
        general = General(),
        guild = [.. referee.Sides.Select(Whole)],
        member = [.. Members.Select(Whole)],
        card = Cards,
        art = [.. referee.Sides.Select(Art)],
        counterFlag = [],
        siege = Siege(),
    };

    /// <summary>
    /// The time is the second up to which the referee has played, not the clock's. The siege's
    /// length is written with its namespace because Siege alone would mean this class's method. A
    /// fixture without an event gives 0.
    /// </summary>
    GvgBattleGeneralValue General() => new()
    {
        time = Now,
        startTime = meeting.Fixture.Start,
        timeLimit = meeting.Fixture.End,
        siegeTimeLength = GuildBattle.Siege.Seconds,
        reflectorServerId = "gvg",
        roomId = meeting.RoomId,
        rightAnswerRecoverSp = Referee.RightAnswerSp,
        wrongAnswerRecoverSp = Referee.WrongAnswerSp,
        eventType = (int?)meeting.Fixture.Event ?? 0,
        isNotificationSended = referee.HasNotified,
        backgroundAssetBundleName = ArenaPieces.Arena,
        backgroundRevivalAssetBundleName = ArenaPieces.Room,
        bgmCueSheetName = "login/bgm_gvg",
        bgmFieldCueName = "bgm_gvg_001",
        bgmBattleBeforeStartCueName = "bgm_gvg_005",
        bgmBattleEndSoonCueName = "bgm_gvg_004",
    };

    GvgBattleGuildRecord Whole(Side side)
    {
        // Points, combo and participants are copied from here instead of being worked out again. A
        // change to how they are counted belongs in Standing, or the guild would jump at the first
        // tick after entering.
        var standing = Standing(side);
        return new()
        {
            guildDataId = side.Id,
            guildName = side.Roster.Name,
            favoriteQiraMember = side.Roster.Favorite,
            side = side == referee.Home ? 1 : 2,
            pointRate = standing.pointRate,
            totalNum = side.Members.Count,
            guildMasterUserId = side.Roster.MasterId,
            guildSubmasterUserIdArray = side.Roster.SubMasterIds,
            point = standing.point,
            cardBonusRatio = standing.cardBonusRatio,
            participatingNum = standing.participatingNum,
            comboCount = standing.comboCount,
            comboCurrentUserId = standing.comboCurrentUserId,
            comboRate = standing.comboRate,
            comboResetTime = standing.comboResetTime,
            enableComboQira = standing.enableComboQira,
            comboQiraEndTime = standing.comboQiraEndTime,
        };
    }

    /// <summary>
    /// Joins what stays fixed for the entrant, such as role, ring and costume, with her present
    /// state. The row follows from her rank, so after a swap it is the rank that must be right: 5
    /// is still front, 6 is back.
    /// </summary>
    GvgBattleGuildMemberRecord Whole(Member member)
    {
        var standing = Standing(member);
        return new()
        {
            userId = member.Id,
            name = member.Name,
            guildDataId = member.Side.Id,
            jobMstId = member.Entrant.Ring,
            roleType = member.Entrant.Role,
            partySequence = (int)(member.IsFront ? PartySequenceType.Front : PartySequenceType.Back),
            memberRank = member.Rank,
            attack = member.Attack,
            defence = member.Defence,
            useArtMstId = member.UsedArt,
            currentCostumeMstId = member.Entrant.Costume,
            favoriteQiraMember = member.Entrant.Favorite,
            hp = standing.hp,
            maxHp = standing.maxHp,
            gvgSp = standing.gvgSp,
            gvgSpMax = standing.gvgSpMax,
            isParticipating = standing.isParticipating,
            aiModeStatus = standing.aiModeStatus,
            nextAiActivateTime = standing.nextAiActivateTime,
            attackEffectLevel = standing.attackEffectLevel,
            defenceEffectLevel = standing.defenceEffectLevel,
            cardBonusEffectLevel = standing.cardBonusEffectLevel,
            isAi = standing.isAi,
            // the player's client sets its switch by this before it has joined the room
            isAuto = Flag(member.WantsAuto),
        };
    }

    /// <summary>
    /// The place counts from 0 and the client's sequence from 1. Name and picture come from the
    /// card's row, but role, skill name and levels from the skill that it has for the player's row,
    /// so the same card may read differently after she has changed rows.
    /// </summary>
    GvgBattleCardRecord Card(BattleCard card, int place)
    {
        var kind = master.Row<CardMstRecord>(card.CardMstId);
        // Not null as long as the member's Cards hold only those with a skill for her present row.
        // Whoever changes her row must draw up that list anew before this is read.
        var skill = referee.SkillOf(referee.Player, card)!;
        return new()
        {
            cardDataId = card.Id,
            status = (int)card.Status,
            cardMstId = card.CardMstId,
            name = kind.name,
            resourceName = kind.img,
            roleType = skill.roleType,
            viewSequence = place + 1,
            skillMstId = skill.skillMstId,
            skillName = skill.name,
            skillResourceName = "",
            skillLevel = card.SkillLevels[Referee.SkillPlace(referee.Player)],
            skillMaxLevel = CardRules.MaxSkillLevel(skill, card.LimitBreaks),
        };
    }
}
