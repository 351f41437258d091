using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.Quest;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Quest
{
    /// <summary>A map that has harder levels goes on to the next.</summary>
    public interface IQuestMenuDifficultyEventHandler
    {
        void OnChangeDifficulty();
    }
}

namespace Duzoru.View.Quest
{
    /// <summary>Can only be pressed where there is more than one level.</summary>
    public sealed class DifficultyPanelButton : BaseButton<IQuestMenuDifficultyEventHandler>
    {
        [Authored] Button difficultyButton = null!;

        int difficulty;

        public void SetDifficulty(int difficulty)
        {
            this.difficulty = difficulty;
            difficultyButton.Enabled = difficulty > 0;
        }

        public override void Execute(IQuestMenuDifficultyEventHandler controller)
        {
            if (difficulty != 0) controller.OnChangeDifficulty();
        }
    }
}

/// <summary>Shows how hard the quests are, and lets the player change it.</summary>
public sealed class DifficultyPanelParts : Component
{
    [Authored] Image questModeButton = null!;

    /// <summary>One for each level; the first for maps that have only one.</summary>
    [Authored, ForEach(typeof(QuestMenuConfig.QuestMapGroupLv))] Sprite[] questModeButtonSprite = [];

    [Authored] Duzoru.View.Quest.DifficultyPanelButton difficultyPanelButton = null!;

    public void SetData(int difficulty)
    {
        questModeButton.Sprite = questModeButtonSprite[Math.Clamp(difficulty, 0, questModeButtonSprite.Length - 1)];
        difficultyPanelButton.SetDifficulty(difficulty);
    }
}
