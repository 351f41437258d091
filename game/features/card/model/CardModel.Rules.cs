using System.Globalization;

namespace Duzoru.Model.Card;

public sealed partial class CardModel
{
    public const int LimitBreakMaxCount = 4;
    public const int LimitBreakCountUpParam = 5;
    public const int LimitBreakBaseParam = LimitBreakMaxCount * LimitBreakCountUpParam;

    /// <summary>Each evolution has lifted it by one.</summary>
    public int FirstRarity => Rarity - EvolutionLevel;

    /// <summary>With all four limits broken.</summary>
    public int LevelForMaxLimitBreak => CardMst.maxLv;

    public int LevelByLimitBreakCount(int limitBreakCount) =>
        CardMst.maxLv - (LimitBreakMaxCount - limitBreakCount) * LimitBreakCountUpParam;

    /// <param name="isConsiderationLimitBreak">Ask for the level that it could reach before any limit was broken.</param>
    public bool IsMaxLevel(bool isConsiderationLimitBreak) =>
        Level >= MaxLevel - (isConsiderationLimitBreak ? LimitBreakCount * LimitBreakCountUpParam : 0);

    /// <summary>Nothing is left to learn for it.</summary>
    public bool IsMaxStatus() => IsMaxLevel(false) && Skills.All(static skill => !skill.Exists || skill.IsMaxLevel);

    /// <param name="isMemberLibraly">As in the member library: before any limit break. Otherwise at the highest level of now.</param>
    public int MaxAttackBasedOnLimitBreak(bool isMemberLibraly) => MaxAttack - AddAttackValue * MissingLevels(isMemberLibraly);
    public int MaxDeffenceBasedOnLimitBreak(bool isMemberLibraly) => MaxDefence - AddDefenceValue * MissingLevels(isMemberLibraly);

    public bool IsMergeMaterial() => Type == CardType.MergMaterial;
    public bool IsSkillMaterial() => Type == CardType.SkillMaterial;
    public bool IsLimitBreakMaterial() => Type == CardType.LimitBreakMaterial;
    public bool IsSellMaterial() => Type == CardType.SellMaterial;
    public bool IsMaterial() => IsMergeMaterial() || IsSkillMaterial() || IsLimitBreakMaterial() || IsSellMaterial();

    /// <summary>Locked cards are neither sold nor used up.</summary>
    public bool IsLocked => IsDeck() || IsProtect || IsLeaderCard() || IsHomeCard();

    /// <summary>Members of two teams carry both digits.</summary>
    public bool IsTeam(int teamId) => qiraTeamMstRecord != null && Digits(TeamId).Contains(Digits(teamId), StringComparison.Ordinal);

    /// <summary>The team's name, a line for each of two.</summary>
    public string BreakTeam => qiraTeamMstRecord == null
        ? Nobody
        : $"{qiraTeamMstRecord.name}{(QiraMemberMst?.isJunior == true ? " 研究生" : "")}".Replace(" / ", "\n", StringComparison.Ordinal);

    /// <summary>How many more points it earns in a ranking event, in percent.</summary>
    public int GetQuestEventCardBonus(int questEventMstId)
    {
        var bonus = RankingQuestEventCardBonusMstModelRepository.Instance.GetByEventMstIdSeriesMstId(questEventMstId, SeriesMstId);
        return bonus == null ? 0 : LimitBreakCount switch
        {
            0 => bonus.ratio0,
            1 => bonus.ratio1,
            2 => bonus.ratio2,
            3 => bonus.ratio3,
            4 => bonus.ratio4,
            _ => 0,
        };
    }

    int MissingLevels(bool isMemberLibraly) => isMemberLibraly ? LimitBreakBaseParam : CardMst.maxLv - MaxLevel;

    static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);
}
