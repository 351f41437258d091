using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Server.Battles;

namespace Server.GuildBattle;

/// Works a guild battle out, second by second. It asks the world nothing, so the same meeting always goes the same way.
sealed partial class Referee
{
    readonly Master master;
    readonly BattleDice dice;
    readonly List<Input> inputs;
    int inputsTaken;

    public Referee(Meeting meeting, Master master)
    {
        this.master = master;
        dice = new() { State = meeting.Luck };
        inputs = meeting.Inputs;
        var larger = Math.Max(meeting.Home.Entrants.Length, meeting.Away.Entrants.Length);
        Home = new(meeting.Home, larger);
        Away = new(meeting.Away, larger);
        (Home.Enemy, Away.Enemy) = (Away, Home);
        Sides = [Home, Away];
        Members = [.. dice.Shuffled(Home.Members.Concat(Away.Members))];
        Player = Home.Members.Find(member => member.Id == meeting.PlayerId)!;
        foreach (var member in Members) Deal(member);
        Invite();
    }

    public Side Home { get; }
    public Side Away { get; }
    public Side[] Sides { get; }

    /// In the order in which they act within a second, which favours neither guild.
    public Member[] Members { get; }

    /// Null in a battle that was fought before the player joined the guild; such a one has no inputs.
    public Member Player { get; }

    /// The last that has been played.
    public int Second { get; private set; } = Meeting.DoorsOpen;

    /// An act's id is its place in here, from 1.
    public List<Act> History { get; } = [];

    public bool HasBegun => Second >= 0;
    public bool IsOver => Second >= Meeting.Seconds;

    /// Never backwards, and never short of an input: a clock that is set back takes nothing back.
    public Referee PlayUntil(int second)
    {
        while (true)
        {
            while (inputsTaken < inputs.Count && inputs[inputsTaken].Second <= Second) Obey(inputs[inputsTaken++]);
            if (IsOver || Second >= second && inputsTaken == inputs.Count) return this;
            Step();
        }
    }

    /// What the player does now. It joins the meeting's inputs unless it is refused.
    public void Take(Move move, int subject = 0, Kit? kit = null)
    {
        var input = new Input(Second, move, subject, kit);
        Judge(input);
        inputs.Add(input);
        PlayUntil(Second);
    }

    /// The one that the card has in the member's row.
    public SkillMstRecord? SkillOf(Member member, BattleCard card)
    {
        var kind = master.Row<CardMstRecord>(card.CardMstId);
        return master.Find<SkillMstRecord>(member.IsFront ? kind.front : kind.back);
    }

    void Step()
    {
        Second++;
        var hasTurned = TurnMode();
        if (IsOver) return;
        LetFellowsIn();
        if (!HasBegun) return;
        foreach (var side in Sides) KeepTime(side);
        // clients change their scenery on the tick that brings a new mode, and would show none of its acts
        var isFieldOpen = Mode == GvgBattleSiegeMode.Field && !hasTurned;
        if (isFieldOpen) PlanTogether();
        foreach (var side in Sides) CarryArtOn(side, mayAnnounce: isFieldOpen);
        if (!hasTurned && !IsBetweenModes) PlayFellows();
    }

    void KeepTime(Side side)
    {
        if (IsBetweenModes)
        {
            side.ComboBreaks++;
            if (side.GroupComboEnds >= Second) side.GroupComboEnds++;
        }
        if (Second > side.ComboBreaks) side.BreakCombo();
        foreach (var member in side.Members)
        {
            if (Second >= member.LevelsLapse) member.LoseLevels();
            if (Second >= member.RestsUntil) EndRest(member);
        }
    }

    void Deal(Member member)
    {
        var deck = member.Kit.Cards?.Select(card => card.Copy())
            ?? Town.Of(master).Fellow(member.Id)?.Deck.Main.Select(BattleCard.Of) ?? [];
        member.Cards = [.. deck.Where(card => SkillOf(member, card) != null)];
        member.Cards.Deal(dice);
    }

    Act Begin(ActKind kind, Member actor, int cost = 0)
    {
        var act = new Act(History.Count + 1, Second, kind, actor, cost) { IsByHand = isObeying };
        History.Add(act);
        actor.Sp -= cost;
        return act;
    }
}
