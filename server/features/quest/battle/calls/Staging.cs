/*
 * Builds a new battle from an admitted ticket. Outset fixes the stage, the times, the lesson and
 * the reward rates; Battle then rolls the waves with those rates, gathers the cast and lets a
 * referee set up the first wave. StartCalls makes the player's singer beforehand, because
 * admission needs her power before there is a ticket to stage.
 */
using Duzoru.Config.Battle;
using Server.Battles;
using Server.Config;
using Server.Members;
using Server.Quest;
using Server.Tutorial;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.QuestBattle;

/// Makes a battle of what the menu has let the player into: copies all that the referee will need, so that it never has to ask the world.
sealed class Staging(Call call, Ticket ticket)
{
    /// <summary>
    /// Someone who joins another's room starts at the wave due by its age: 4 whole minutes give 4 /
    /// 3 + 1 = 2, and WaveCount is the upper limit.
    /// </summary>
    const int MinutesOfAWave = 3;

    readonly DateTime now = call.Now.DateTime;

    public Battle Battle(int id, Singer player)
    {
        var (stage, outset) = (ticket.Stage, Outset());
        var dice = BattleDice.For(call, "quest", id);
        // Chests have dice of their own, fixed by the server's seed and the battle's id, apart
        // from the dice that the battle goes on using.
        var prizes = Engine.Dice.Fixed("chests", call.Server.LastingSeed, id);
        var waves = new Waves(call.Master, dice, outset.Rates, grade => Drops.Roll(call.Master, stage, (int)grade, prizes));
        var battle = new Battle
        {
            Id = id,
            Outset = outset,
            Dice = dice,
            Wave = outset.FirstWave,
            Waves = waves.Roll(stage.Row.questBossEnemyMstId),
            ContinuesLeft = stage.Row.continueCount,
        };
        // The cast must be in the battle before the referee sets up the wave, as he works on the
        // battle he is given.
        new Cast(call, battle, ticket).Gather(player);
        new Referee(battle, call.Master, now).SetUpWave();
        return battle;
    }

    Outset Outset()
    {
        var (room, boosts) = (ticket.Room, new Boosts(call).Running);
        // IndexOf gives -1 for a stage outside the list, which becomes 0, no lesson; the first
        // listed stage is lesson 1. It counts only without a room and at the matching tutorial
        // step.
        var lesson = Array.IndexOf(GameRules.Tutorial.questStageMstIdList!, ticket.Stage.Id) + 1;
        return new(ticket.Stage.Id, now, room?.Closes ?? now.AddSeconds(ticket.Stage.Row.limitSecond))
        {
            HostId = room?.Host.Id ?? 0,
            FirstWave = room == null
                ? 1
                : Math.Min((int)(now - room.Opened).TotalMinutes / MinutesOfAWave + 1, QuestBattle.Battle.WaveCount),
            Lesson = lesson > 0 && room == null && new Way(call).Step == Step.FirstQuest + lesson - 1 ? lesson : 0,
            EventId = ticket.EventId,
            RingId = call.User.currentJobMstId,
            LoveBonus = LoveBonus(),
            BoostItems = [.. boosts.Select(boost => boost.effectItemMstId)],
            Rates = new(
                Exp: Boosted(Campaign(CampaignType.GainExpUp), BattleConfig.ItemEffectType.ExpUp),
                RingExp: Boosted(100, BattleConfig.ItemEffectType.JobExpUp),
                Gold: Boosted(Campaign(CampaignType.GainGoldUp), BattleConfig.ItemEffectType.GoldUp),
                ChestChance: Boosted(Campaign(CampaignType.DropProbabilityUp), BattleConfig.ItemEffectType.DropUp),
                ChestCount: Campaign(CampaignType.DropNumUp),
                RareChance: Campaign(CampaignType.RareEnemyProbabilityUp)),
        };

        int LoveBonus()
        {
            var (decks, favorites) = (new Decks.Decks(call), call.User.Favorites().ToHashSet());
            var deck = decks.Lineup(decks.ForQuests);
            return LovePercentForACard * deck.Main.Concat(deck.Sub).Count(card => favorites.Contains(deck.Kind(card).qira));
        }

        // Boosts of one type add up, then multiply the rate: 150 with boosts of 20 and 30 gives
        // 150 * 150 / 100 = 225. The division drops fractions.
        int Boosted(int rate, BattleConfig.ItemEffectType type) =>
            rate * (100 + boosts.Where(boost => boost.effectType == (int)type).Sum(boost => boost.effectValue)) / 100;
    }

    /// <summary>
    /// 100 is the neutral percentage. A ticket has one campaign at most, so the other types stay at
    /// 100.
    /// </summary>
    int Campaign(CampaignType type) => ticket.Campaign?.campaignType == (int)type ? ticket.Campaign.campaignValue : 100;
}
