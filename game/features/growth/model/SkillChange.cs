namespace Duzoru.Model.Card;

/// <summary>One of a card's four places for a skill, before and after an evolution.</summary>
public readonly record struct SkillChange(CardSkill Before, CardSkill After)
{
    public bool IsNew => After.Mst?.skillMstId != Before.Mst?.skillMstId;

    /// <summary>Levels are taken along; a skill in a place that was empty has only its own.</summary>
    public CardSkill Learned => Before.Exists ? Before : After;

    /// <summary>In the order of a card's skills.</summary>
    public static SkillChange[] Between(CardModel before, CardModel after) =>
        [.. before.Skills.Zip(after.Skills, static (old, skill) => new SkillChange(old, skill))];
}
