/*
 * Moves without a case in Judge and Obey end here: JudgeBend may refuse one as it arrives, and
 * Bend then changes sides, members or the siege directly, without putting an act in History.
 */
using Duzoru.Data.GvgBattle;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

// What a developer may do to a battle. It is nobody's act and earns nothing; all that follows from it goes by the rules.
sealed partial class Referee
{
    const int ShortSiege = 10;

    void JudgeBend(Input input)
    {
        if (input.Move == Move.FellMember)
            Require.That(Array.Exists(Members, member => member.Id == input.Subject), "そのコーチはこのバトルにいません", NO_SKILL_TARGET);
        if (input.Move == Move.ShortenSiege)
            Require.That(Mode == GvgBattleSiegeMode.Siege, "いまは石像の攻防中ではありません", NOT_IN_SIEGE_OFFENSE_MODE);
    }

    void Bend(Input input)
    {
        switch (input.Move)
        {
            // Both records must go, since JudgeArt asks the guild's and the player's own. An art
            // still running stays, and blocks the next.
            case Move.ResetArts:
                foreach (var side in Sides) side.UsedArts.Clear();
                foreach (var member in Members) member.UsedArt = 0;
                break;
            case Move.FellEnemyFront: Away.Standing.ForEach(Fell); break;
            case Move.FellOwnFront: Home.Standing.ForEach(Fell); break;
            // Someone already down is left alone, or her time of falling would start again.
            case Move.FellMember when Array.Find(Members, member => member.Id == input.Subject) is { Stands: true } target:
                Fell(target);
                break;
            case Move.RestoreOwnSide: Home.Members.ForEach(member => member.Hp = member.MaxHp); break;
            case Move.FillSp: Player.GainSp(Member.MostSp); break;
            // This can only shorten: at second 300 an end of 330 becomes 310, and one of 305
            // stays.
            case Move.ShortenSiege when Mode == GvgBattleSiegeMode.Siege: Siege!.Ends = Math.Min(Siege.Ends, Second + ShortSiege); break;
        }
    }
}
