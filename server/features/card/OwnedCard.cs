using Duzoru.Data.Mst;

namespace Server.Cards;

sealed class OwnedCard
{
    public int Id { get; set; }
    public int CardMstId { get; set; }
    public int Level { get; set; } = 1;

    /// Since the last level, as are those of the skills.
    public int Exp { get; set; }

    public int LimitBreaks { get; set; }

    /// In the front, the back, the automatic and the quest place.
    public int[] SkillLevels { get; set; } = [1, 1, 1, 1];
    public int[] SkillExps { get; set; } = [0, 0, 0, 0];

    public bool IsProtected { get; set; }
    public DateTime Since { get; set; }

    public OwnedCard Copy()
    {
        var copy = (OwnedCard)MemberwiseClone();
        copy.SkillLevels = [.. SkillLevels];
        copy.SkillExps = [.. SkillExps];
        return copy;
    }

    /// One that has come so far towards its highest level, and half as far with its skills.
    public static OwnedCard Grown(Master master, int cardMstId, int limitBreaks, int percent)
    {
        var kind = master.Row<CardMstRecord>(cardMstId);
        var caps = new[] { kind.front, kind.back, kind.auto, kind.quest }
            .Select(id => CardRules.MaxSkillLevel(master.Find<SkillMstRecord>(id), limitBreaks));
        return new()
        {
            CardMstId = cardMstId,
            LimitBreaks = limitBreaks,
            Level = Math.Max(CardRules.MaxLevel(kind, limitBreaks) * percent / 100, 1),
            SkillLevels = [.. caps.Select(cap => Math.Max(cap * percent / 200, 1))],
        };
    }
}
