using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;

namespace Server.GuildBattle;

enum ActKind { Attack, Skill, GetUp, Strike, Raise, Swap, ArtCall, Art }

/// A line of a battle's history, from which both its pushes and its log are written.
sealed record Act(int Id, int Second, ActKind Kind, Member Actor, int Cost)
{
    /// The player chose it herself.
    public bool IsByHand { get; init; }
    public int CardMstId { get; set; }
    public SkillMstRecord? Skill { get; set; }
    public Art? Art { get; set; }
    public Member? Partner { get; set; }
    public List<Effect> Effects { get; } = [];

    /// A second song for the same receiver adds to the first: her gauge can show only one change for an act.
    public Effect Note(Member? receiver, ActionFlag flag, int value, int beforeHp)
    {
        var effect = Effects.Find(known => known.Receiver == receiver && known.Flag == flag);
        if (effect == null) Effects.Add(effect = new(receiver, flag, beforeHp));
        effect.Value += value;
        return effect;
    }
}

/// <param name="Receiver">Null for the statue.</param>
sealed record Effect(Member? Receiver, ActionFlag Flag, int BeforeHp)
{
    public int Value { get; set; }
    public bool Fells { get; set; }
}
