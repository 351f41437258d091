/*
 * Shows the main attack's name with its level, or with the max picture when five coaches sing, and
 * plays the entry animation.
 */
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The name of a burst's main attack, and its level: the number of coaches who sing it.</summary>
public sealed class QuestTeamBurstAttackLevelContainerView : Component
{
    [Authored] Image maxTextImage = null!, levelTextImage = null!, levelNumberTextImage = null!;
    [Authored] Text attackNameText = null!;
    /// <summary>1 to 4.</summary>
    [Authored] Sprite[] levelSprites = [];
    [Authored, Asks("state Start")] Animator animator = null!;

    public void Init(int level, string name)
    {
        Log.Debug("AttackLevelContainer_Play");
        var isMax = level == QuestBattleTeamBurstViewUtil.teamBurstJoinPlayerMaxCount;
        Node.Active = true;
        levelTextImage.Node.Active = !isMax;
        maxTextImage.Node.Active = isMax;
        attackNameText.Content = name;
        // Level 1 takes sprite 0. Level 5 lies past the four sprites, so the present one stays.
        levelNumberTextImage.Sprite = levelSprites.ElementAtOrDefault(level - 1) ?? levelNumberTextImage.Sprite;
        // Follows the change of sprite, since the size is taken from it.
        levelNumberTextImage.SetNativeSize();
        // Starts from time zero, so a second burst plays the animation again even if the state is
        // still Start.
        animator.Play("Start", 0, 0);
        Log.Debug("AttackLevelContainer_Play_End");
    }
}
