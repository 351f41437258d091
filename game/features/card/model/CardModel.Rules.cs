using System.Globalization;
using Duzoru.Data.Mst;
using Duzoru.Model.Skill;

namespace Duzoru.Model.Card;

public sealed partial class CardModel
{
    public const int LimitBreakMaxCount = 4;
    const int LimitBreakCountUpParam = 5;
    const int LimitBreakBaseParam = LimitBreakMaxCount * LimitBreakCountUpParam;

    public CardSkill FrontSkill => new(Skills[0], data.frontSkillLevel, data.frontSkillMaxLevel, data.frontSkillExpPercent);
    public CardSkill BackSkill => new(Skills[1], data.backSkillLevel, data.backSkillMaxLevel, data.backSkillExpPercent);
    public CardSkill AutoSkill => new(Skills[2], data.autoSkillLevel, data.autoSkillMaxLevel, data.autoSkillExpPercent);
    public CardSkill QuestSkill => new(Skills[3], data.questSkillLevel, data.questSkillMaxLevel, data.questSkillExpPercent);

    /// <summary>What stands in the front, the back, the automatic and the quest place.</summary>
    internal SkillMstRecord?[] Skills { private get; init; } = new SkillMstRecord?[4];

    public CardSkill GetSkill(SkillCategory category) => category switch
    {
        SkillCategory.Front => FrontSkill,
        SkillCategory.Back => BackSkill,
        SkillCategory.Auto => AutoSkill,
        _ => QuestSkill,
    };

    /// <summary>With all four limits broken.</summary>
    public int LevelForMaxLimitBreak => cardMstRecord.maxLv;

    public int LevelByLimitBreakCount(int limitBreakCount) => cardMstRecord.maxLv - (LimitBreakMaxCount - limitBreakCount) * LimitBreakCountUpParam;

    /// <param name="isConsiderationLimitBreak">Ask for the level that it could reach before any limit was broken.</param>
    public bool IsMaxLevel(bool isConsiderationLimitBreak) =>
        Level >= MaxLevel - (isConsiderationLimitBreak ? LimitBreakCount * LimitBreakCountUpParam : 0);

    /// <summary>Nothing is left to learn for it.</summary>
    public bool IsMaxStatus() => IsMaxLevel(false) && Enum.GetValues<SkillCategory>().Select(GetSkill).All(static skill => !skill.Exists || skill.IsMaxLevel);

    /// <param name="isMemberLibraly">As in the member library: before any limit break. Otherwise at the highest level of now.</param>
    public int MaxAttackBasedOnLimitBreak(bool isMemberLibraly) => cardMstRecord.maxAtk - cardMstRecord.addAtk * MissingLevels(isMemberLibraly);
    public int MaxDeffenceBasedOnLimitBreak(bool isMemberLibraly) => cardMstRecord.maxDef - cardMstRecord.addDef * MissingLevels(isMemberLibraly);

    public bool IsMergeMaterial() => Type == CardType.MergMaterial;
    public bool IsSkillMaterial() => Type == CardType.SkillMaterial;
    public bool IsLimitBreakMaterial() => Type == CardType.LimitBreakMaterial;
    public bool IsSellMaterial() => Type == CardType.SellMaterial;
    public bool IsMaterial() => Type is CardType.MergMaterial or CardType.SkillMaterial or CardType.LimitBreakMaterial or CardType.SellMaterial;

    /// <summary>Locked cards are neither sold nor used up.</summary>
    public bool IsLocked => IsDeck || IsProtect || IsLeaderCard || IsHomeCard;

    /// <summary>Members of two teams carry both digits.</summary>
    public bool IsTeam(int teamId) => QiraTeamMst != null && Digits(TeamId).Contains(Digits(teamId), StringComparison.Ordinal);

    /// <summary>The team's name, a line for each of two.</summary>
    public string BreakTeam => QiraTeamMst == null
        ? Nobody
        : $"{QiraTeamMst.name}{(QiraMemberMst?.isJunior == true ? " 研究生" : "")}".Replace(" / ", "\n", StringComparison.Ordinal);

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

    int MissingLevels(bool isMemberLibraly) => isMemberLibraly ? LimitBreakBaseParam : cardMstRecord.maxLv - MaxLevel;

    static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);
}
