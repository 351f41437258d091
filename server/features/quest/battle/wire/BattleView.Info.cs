/*
 * Builds the full picture of a battle that a client needs to draw it from nothing. Info gathers
 * the parts: Quest for the stage and its state, General for clock and chests, Member for each
 * fighter and Card for the player's hand. Joining describes a single newcomer for a room that
 * already has the rest. All of them only read the battle.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Server.Battles;
using Server.Cards;

namespace Server.QuestBattle;

// All of a battle, for a client that begins or has lost count.
sealed partial class BattleView
{
    const string Relay = "quest";

    /// <summary>
    /// Only the player's own cards are sent. Select also hands Card each one's index in the list,
    /// from which it numbers them.
    /// </summary>
    public QuestBattleCardRecord[] Cards => [.. battle.Player.Cards.Select(Card)];
    public QuestBattleMemberRecord[] Party => [.. battle.Party.Select(Member)];

    /// <summary>
    /// The phrases are passed in because they depend on the call, which a view doesn't have.
    /// Several parts are lazy queries over the live battle, so the result must be written out
    /// before the battle changes again. The rewards listed are those of the current wave, one
    /// record for each chest, whether or not its shadow still stands.
    /// </summary>
    public object Info(IEnumerable<QuestBattleAutoWordRecord> autoWord) => new
    {
        questData = Quest(),
        general = General(),
        guild = Sides.Select(Side),
        member = Fighters.Select(Member),
        enemyReward = battle.Shadows.SelectMany(shadow => shadow.Chests, (shadow, chest) =>
            new QuestBattleEnemyRewardRecord { enemyDataId = shadow.Id, treasureType = (int)chest.Grade }),
        card = Cards,
        autoWord,
        boostItemList = battle.Outset.BoostItems.Select(item => new QuestBattleBoostItemData { effectItemMstId = item }),
        teamBurst = TeamBurst(),
    };

    /// <summary>
    /// Static, as it needs nothing but the singer: BattleRoom sends it when a guest arrives.
    /// Newcomers are coaches, so the side is fixed to Lhs.
    /// </summary>
    public static QuestBattleJoinRoomMemberData Joining(Singer singer) => new()
    {
        userId = singer.Id,
        name = singer.Name,
        guildDataId = (int)SideType.Lhs,
        currentCostumeMstId = singer.Costume,
        favoriteQiraMember1 = singer.Favorite,
        roleType = singer.Role,
        memberRank = singer.Rank,
        hp = singer.Hp,
        maxHp = singer.MaxHp,
        questSp = singer.Sp,
        attack = singer.Attack,
        defence = singer.Defence,
    };

    QuestBattleValue Quest()
    {
        // The stage's row leads to its area, and the area's row supplies the background and music
        // below.
        var area = master.Row<QuestAreaMstRecord>(master.Row<QuestStageMstRecord>(battle.Outset.StageId).questAreaMstId);
        return new()
        {
            questDataId = battle.Id,
            battleNum = 1,
            questStageMstId = battle.Outset.StageId,
            currentWaveNum = battle.Wave,
            totalWaveNum = Battle.WaveCount,
            currentQuestWaveMstId = battle.WaveId,
            battleStatus = (int)battle.Status,
            teamBurstGauge = battle.Gauge,
            result = (int)battle.Result,
            assetBundleName = area.assetBundleName,
            bgResourceName = area.bgResourceName,
            cueSheetName = area.cueSheetName,
            cueName = area.cueName,
            isRare = IsRare,
            chatRoomId = battle.ChatRoomId,
        };
    }

    /// <summary>
    /// The chest counts cover the waves fought before this one. For a player who began at wave 1
    /// and is now in wave 3, Beaten spans waves 1 to 3 and Except takes wave 3 out again. A guest
    /// who joined at wave 2 gets no count for wave 1.
    /// </summary>
    QuestBattleGeneralValue General()
    {
        // the beaten shadows of this wave drop theirs again when a client comes back
        var chests = battle.Beaten.Except(battle.Shadows).SelectMany(shadow => shadow.Chests).ToLookup(chest => chest.Grade);
        // The end can move, by the opening of the first wave or by a continue, so it is read from
        // the Outset each time. A grade without chests counts as 0, since a lookup gives an empty
        // group for a missing key.
        return new()
        {
            time = Clock,
            startTime = battle.Outset.Began,
            endTime = battle.Outset.End,
            reflectorServerId = Relay,
            roomId = battle.RoomId,
            clear = battle.Result == QuestBattleResultType.Win ? 1 : 0,
            gainGoldTreasureNum = chests[QuestRewardType.Gold].Count(),
            gainSilverTreasureNum = chests[QuestRewardType.Silver].Count(),
            gainBronzeTreasureNum = chests[QuestRewardType.Bronze].Count(),
        };
    }

    /// <summary>
    /// One record shape serves both sides. What belongs to the other kind of fighter is left at its
    /// default: a shadow has role, costume and favourite 0.
    /// </summary>
    QuestBattleMemberRecord Member(Fighter fighter)
    {
        var (singer, standing) = (fighter as Singer, Standing(fighter));
        // A coach gets an empty row, so the enemy fields below need no case of their own; only the
        // two names must be turned from null into empty text.
        var row = fighter is Shadow shadow ? Row(shadow) : new();
        return new()
        {
            userId = fighter.Id,
            name = fighter.Name,
            guildDataId = standing.guildDataId,
            memberRank = fighter.Rank,
            hp = fighter.Hp,
            maxHp = fighter.MaxHp,
            attack = fighter.Attack,
            defence = fighter.Defence,
            questSp = standing.questSp,
            questSpMax = standing.questSpMax,
            isAi = standing.isAi,
            isAuto = standing.isAuto,
            attackEffectLevel = standing.attackEffectLevel,
            defenceEffectLevel = standing.defenceEffectLevel,
            enemyTargetMemberRank = standing.enemyTargetMemberRank,
            ownTargetMemberRank = standing.ownTargetMemberRank,
            roleType = singer?.Role ?? 0,
            currentCostumeMstId = singer?.Costume ?? 0,
            favoriteQiraMember1 = singer?.Favorite ?? 0,
            questEnemyMstId = row.questEnemyMstId,
            attribute = row.attribute,
            kind = row.kind,
            size = row.size,
            isBoss = row.isBoss,
            skeletonResourceName = row.skeletonResourceName ?? "",
            assetBundleName = row.skeletonAssetBundleName ?? "",
        };
    }

    /// <summary>
    /// The place counts from 0 and viewSequence from 1, so the first card in the list is sent as 1.
    /// The skill shown is the card's quest skill, the same that the referee performs. The level is
    /// the last entry of SkillLevels, which therefore must not be empty.
    /// </summary>
    QuestBattleCardRecord Card(BattleCard card, int place)
    {
        var kind = master.Row<CardMstRecord>(card.CardMstId);
        var skill = master.Row<SkillMstRecord>(kind.quest);
        return new()
        {
            cardDataId = card.Id,
            status = (int)card.Status,
            cardMstId = card.CardMstId,
            name = kind.name,
            resourceName = kind.img,
            roleType = skill.roleType,
            viewSequence = place + 1,
            skillName = skill.name,
            skillResourceName = "",
            skillLevel = card.SkillLevels[^1],
            skillMaxLevel = CardRules.MaxSkillLevel(skill, card.LimitBreaks),
        };
    }
}
