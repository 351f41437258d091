namespace Duzoru.Model.Card;

public enum CardType
{
    None = 0,
    /// <summary>A card with a member on it: one that is played with.</summary>
    Weapon = 1,
    Protector = 2,
    Art = 3,
    LimitBreakMaterial = 4,
    MergMaterial = 5,
    SellMaterial = 6,
    SkillMaterial = 7,
}

/// <summary>Which skill a material teaches.</summary>
public enum CardDetailType
{
    None = 0,
    FrontSkill = 41,
    BackSkill = 42,
    AutoSkill = 43,
    QuestSkill = 44,
    AllSkill = 45,
}

public enum CardAttribute { None = 0, Fire = 1, Water = 2, Wind = 3 }

public enum CardProtect { None = -1, UnProtected = 0, Protected = 1 }

public enum CardRoleType { None = 0, Attack = 1, Recovery = 2, SupportBuff = 3, SupportDebuff = 4 }
