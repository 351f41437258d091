using Duzoru.Config.QuestBattle;
using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.QuestBattle;
using Server.Config;
using static Duzoru.Data.GvgBattle.GvgBattleSiegeMode;
using SiegeMode = Duzoru.Data.GvgBattle.GvgBattleSiegeMode;

namespace Server.GuildBattle;

// From the fall of a front row back to the field. The modes are told from the attacker's side; the defender's client turns them round.
sealed partial class Referee
{
    const int StrikeSp = GvgBattleGuildMemberModel.SiegeAttackSp, LastSiege = Meeting.Seconds - 15;

    /// What the statue bears of every attacker who stands. Some are absent or resting, so about half of all sieges get that far.
    const double BlowsOfEach = 3.5;

    /// Clients first let the player see the last blow land, then change the stage behind a cover; a statue takes its time to fall.
    const int BlowLands = (int)GvgBattleFsmBase.defaultActionDelay;
    const int WayThere = BlowLands + 3, WayBack = BlowLands + 4, WayBackFromRuin = WayBack + 5;

    /// A client that is back from one siege needs a moment before it can hear of the next.
    const int ShortestField = 4;

    int modeSince;

    public SiegeMode Mode { get; private set; } = Field;

    /// The last one stays until the next.
    public Siege? Siege { get; private set; }

    bool IsBetweenModes => Mode is TransitionOffensive or TransitionNormal;
    bool IsSiegeDue => Mode == Field && Second < LastSiege && (Home.IsDown || Away.IsDown);

    bool IsStriking(Side side) => Mode == SiegeMode.Siege && Siege!.Attacker == side;
    static Member? NextToRaise(Side side) => side.Front.FirstOrDefault(member => !member.Stands);

    /// Whether this second brings a new mode.
    bool TurnMode()
    {
        var (before, lasted) = (Mode, Second - modeSince);
        Mode = before switch
        {
            Field when IsSiegeDue && lasted >= ShortestField => BeginSiege(Away.IsDown ? Home : Away),
            TransitionOffensive when lasted >= WayThere => SiegeMode.Siege,
            SiegeMode.Siege when Siege!.Hp == 0 || Second >= Siege.Ends || NextToRaise(Siege.Defender) == null => EndSiege(Siege),
            TransitionNormal when lasted >= Pause(Siege!) => Field,
            _ => before,
        };
        if (Mode != before) modeSince = Second;
        return Mode != before;
    }

    static int Pause(Siege siege) => siege.Hp == 0 ? WayBackFromRuin : WayBack;

    SiegeMode BeginSiege(Side attacker)
    {
        var blows = attacker.Members.Where(member => member.Stands).Sum(Blow);
        Siege = new(attacker, Math.Max((int)(BlowsOfEach * blows), 1), Second + WayThere);
        var defender = attacker.Enemy;
        defender.BreakCombo();
        defender.NextRaise = Siege.Starts + dice.Between(1, BetweenRaises);
        return TransitionOffensive;
    }

    SiegeMode EndSiege(Siege siege)
    {
        const int shareThatMoves = 5, levels = 2;
        siege.Ends = Second;
        if (siege.Hp == 0)
        {
            var moved = siege.Defender.Points / shareThatMoves;
            siege.Defender.MovedPoints -= moved;
            siege.Attacker.MovedPoints += moved;
            siege.Attacker.StatuesBroken++;
        }
        foreach (var member in siege.Defender.Front)
        {
            member.Hp = member.MaxHp;
            member.AttackLevel = levels;
            member.DefenceLevel = levels;
            member.LevelsLapse = Second + Pause(siege) + LevelSeconds;
        }
        return TransitionNormal;
    }

    int Blow(Member member) =>
        Math.Max((int)Worth(member, new(RoleType.Attack, IsForAll: false, StrikeSp), GameRules.Talent(member.Entrant.Role).Attack), 1);

    void Strike(Member attacker)
    {
        var (act, statue) = (Perform(ActKind.Strike, attacker, StrikeSp), Siege!);
        var blow = Blow(attacker);
        act.Note(receiver: null, ActionFlag.Damage, blow, statue.Hp).Fells = blow >= statue.Hp;
        Earn(attacker, Math.Min(blow, statue.Hp));
        statue.Hp = Math.Max(statue.Hp - blow, 0);
    }
}
