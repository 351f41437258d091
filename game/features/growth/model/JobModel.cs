using Duzoru.Data.Job;
using Duzoru.Data.Mst;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.Model.Job;

/// <summary>A ring that a coach owns, with all that it teaches and how much of that she has learned.</summary>
public sealed class JobModel(JobMstRecord? jobMstRecord, JobDataRecord jobDataRecord, List<ArtMstRecord> artMstRecordList)
{
    /// <summary>A ring that the game doesn't know has its id and nothing else.</summary>
    readonly JobMstRecord job = jobMstRecord ?? new() { jobMstId = jobDataRecord.jobMstId };

    /// <summary>Its arts and the steps that add to the coach, learned or not.</summary>
    public List<ArtMstRecord> artMstRecordList { get; } = artMstRecordList;

    public int JobMstId => job.jobMstId;
    public string? JobName => job.name;
    public int JobMaxLevel => job.maxLevel;
    public string? JobLevelBonus => job.levelBonus;
    public int JobBonusValue => job.bonusValue;
    public int Category => job.category;
    public string? ResourceName => job.resourceName;
    public string? AssetBundleName => job.assetBundleName;

    public int JobDataId => jobDataRecord.jobDataId;
    public int JobLevel => jobDataRecord.level;
    public int JobExp => jobDataRecord.exp;
    public int JobLevelUpExp => jobDataRecord.levelUpExp;

    /// <summary>The arts that the coach has learned.</summary>
    public IEnumerable<ArtMstRecord> ArtMstList => Learned(ArtBonusType.Null);

    public int ArtCount => ArtMstList.Count();
    [Spare] public int ArtMaxCount => All(ArtBonusType.Null).Count();

    /// <summary>0 when all are learned.</summary>
    public int NextArtLevel => All(ArtBonusType.Null).FirstOrDefault(art => art.learnLevel > JobLevel)?.learnLevel ?? 0;

    [Spare] public int HpCount => Learned(ArtBonusType.Hp).Count();
    [Spare] public int HpMaxCount => All(ArtBonusType.Hp).Count();
    public int HpBonusValue => Sum(Learned(ArtBonusType.Hp));
    public int HpBonusMaxValue => Sum(All(ArtBonusType.Hp));

    [Spare] public int AttackCount => Learned(ArtBonusType.Attack).Count();
    [Spare] public int AttackMaxCount => All(ArtBonusType.Attack).Count();
    public int AttackBonusValue => Sum(Learned(ArtBonusType.Attack));
    public int AttackBonusMaxValue => Sum(All(ArtBonusType.Attack));

    [Spare] public int DefenceCount => Learned(ArtBonusType.Defence).Count();
    [Spare] public int DefenceMaxCount => All(ArtBonusType.Defence).Count();
    public int DefenceBonusValue => Sum(Learned(ArtBonusType.Defence));
    public int DefenceBonusMaxValue => Sum(All(ArtBonusType.Defence));

    IEnumerable<ArtMstRecord> All(ArtBonusType type) => artMstRecordList.Where(row => row.bonusType == (int)type);
    IEnumerable<ArtMstRecord> Learned(ArtBonusType type) => All(type).Where(row => row.learnLevel <= JobLevel);
    static int Sum(IEnumerable<ArtMstRecord> steps) => steps.Sum(static row => row.bonusValue);
}
