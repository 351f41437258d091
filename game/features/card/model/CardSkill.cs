using Duzoru.Data.Mst;

namespace Duzoru.Model.Card;

/// <summary>What a card can do in one of its four places, and how well it has learned it.</summary>
/// <param name="Mst">Nothing when the card has no skill there.</param>
/// <param name="ExpPercent">On the way to the next level, from 0 to 100.</param>
public readonly record struct CardSkill(SkillMstRecord? Mst, int Level, int MaxLevel, int ExpPercent)
{
    public const string None = "なし";

    public bool Exists => Mst != null;
    public bool IsMaxLevel => Level >= MaxLevel;
    public string Name => Mst?.name ?? None;
    public string Description => Mst?.description ?? "";
    public int RoleType => Mst?.roleType ?? 0;
    public int Sp => Mst?.sp ?? 0;
}
