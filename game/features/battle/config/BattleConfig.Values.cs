/*
 * Holds the fixed numbers, names and size tables that battles draw on, and the one lookup into
 * those tables. EnemyRatio takes either two-level table and counts kind and size from 1: for
 * EnemySizeRatio, kind 2 and size 3 read row 1, column 2, which is 1.2. Anything outside the
 * table, such as kind 11 or size 0, gives EnemyDefaultSize instead of an exception. The arrays are
 * shared and readonly only as references, so a caller that writes to an element changes it for
 * all.
 */
namespace Duzoru.Config.Battle;

public static partial class BattleConfig
{
    // switches for development
    public const bool IsDebugBattle = false;
    /// <summary>
    /// As with the other switches, a constant is settled at compile time: code under a false one
    /// can't be reached, and a change needs a rebuild of what uses it.
    /// </summary>
    public const bool IsDebugRefrectDamage = false;
    public const bool IsDebugSkeletonResourceLoad = false;
    public const bool IsDebugSkeletonTextureResourceLoad = false;
    public const bool IsDebugQuestSkillChecker = false;
    public const bool IsDebugGvGSkillChecker = false;
    public const bool IsDebugUserActDump = false;

    // names of layers, sheets and files
    public const string DebugSkeletonResourceFolder = "";
    public const string SkillEffectLayerName = "FrontSprite";
    public const string ActionResultNumberLayerName = "MainUI";
    public const string EnemyResourceNameBody = "QuestEnemySkeleton";
    /// <summary>
    /// Takes three integers, padded with zeros to two, two and one digits: 3, 12 and 1 give
    /// QuestEnemySkeleton03121. The widths are minimums, so a larger number lengthens the name, and
    /// a float makes the formatting throw.
    /// </summary>
    public const string EnemyResourceNameFormat = "QuestEnemySkeleton{0:d2}{1:d2}{2:d1}";
    public const string EnemyTextureFileNameFormat = "QuestEnemy{0:d2}{1:d2}{2:d1}";
    public const string EnemyFileNameBody = "QuestEnemy";
    public const string EnemyFileNameFormat = "QuestEnemy{0:d2}";
    /// <summary>
    /// Differs from the format above in its lower case too: 3 gives questenemy03 here and
    /// QuestEnemy03 there.
    /// </summary>
    public const string EnemyAssetBundleFileNameFormat = "questenemy{0:d2}";
    public const string BgmDefaultQueSheetName = "login/bgm_quest";
    public const string SeQueSheetName = "login/se_quest_common";
    public const string CardSupplyRequiredSpTextFormat = "{0}SP";

    // times are in seconds
    public const float EnemyDefaultSize = 1.0f;
    /// <summary>
    /// A size and not a time, like the default above it, which is the ratio for enemies missing
    /// from the tables.
    /// </summary>
    public const float CharacterSkeletonSize = 0.72f;
    public const float WaveChangeMoveBackgroundTime = 2.0f;
    public const float DefaultActionDelayTime = 3.0f;
    public const float HpVariationWaitSecond = 20.0f;

    public const int FrontMemberNum = 5;
    public const int ViewMemberCount = 16;
    public const int UnknownAttackerId = -1;
    public const int BattleAttackRankNum = 3;
    public const int UnusedCardRarityNum = 0;
    public const int DefaultEffectTriggerNum = 1;
    public const int TeamBurstSkillCardRarityNum = 3;
    public const int GvgArtSkillCardRarityNum = 3;
    public const int GvgAttackStatueCardRarityNum = 3;
    public const int HpVariationNonCheckHistoryId = -1;
    public const int DisplaySortingOrderValueMag = 100;
    public const int DisplaySortingOrderLowValue = -700;

    /// <summary>How large an enemy is drawn: its kind from 1, then its <see cref="EnemySize"/> from 1.</summary>
    public static readonly float[][] EnemySizeRatio =
    [
        [0.6f, 1.0f, 1.6f, 2.6f],
        [0.6f, 0.9f, 1.2f, 2.5f],
        [0.6f, 0.9f, 1.6f, 3.2f],
        [0.6f, 1.0f, 1.6f, 2.7f],
        [0.6f, 0.9f, 1.4f, 2.5f],
        [0.6f, 0.9f, 1.4f, 2.0f],
        [0.6f, 0.9f, 1.2f, 2.3f],
        [0.6f, 0.9f, 1.2f, 2.5f],
        [0.6f, 1.0f, 1.6f, 2.6f],
        [0.6f, 1.0f, 1.6f, 2.6f],
    ];

    /// <summary>The same for the effects around it.</summary>
    public static readonly float[][] EnemyEffectSizeRatio =
    [
        [1.0f, 1.0f, 1.0f, 0.72f],
        [1.0f, 1.0f, 1.0f, 0.72f],
        [1.0f, 1.0f, 0.9f, 0.76f],
        [0.8f, 0.9f, 0.75f, 0.72f],
        [1.0f, 1.0f, 1.0f, 0.8f],
        [1.0f, 1.0f, 1.0f, 0.72f],
        [1.1f, 1.1f, 1.08f, 0.72f],
        [1.1f, 0.9f, 1.08f, 0.72f],
        [1.0f, 1.0f, 1.0f, 0.72f],
        [1.0f, 1.0f, 1.0f, 0.72f],
    ];

    /// <summary>
    /// Has a single level, so EnemyRatio can't read it. Its four entries match the number of sizes
    /// in EnemySize, but that starts at 1 and the array at 0.
    /// </summary>
    public static readonly float[] EnemyShadowSizeRatio = [0.9f, 1, 1.2f, 2];

    /// <summary>Looks an enemy up in one of the two tables above; one that it doesn't know has the default size.</summary>
    public static float EnemyRatio(float[][] table, int kind, int size) =>
        kind >= 1 && kind <= table.Length && size >= 1 && size <= table[kind - 1].Length ? table[kind - 1][size - 1] : EnemyDefaultSize;
}
