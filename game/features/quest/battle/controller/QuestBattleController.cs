using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;

namespace Duzoru.Controller.QuestBattle;

/// <summary>What the menu hands to the battle.</summary>
public sealed partial class QuestBattleController
{
    public sealed record InitialData(QuestStartType questStartType) : BaseController.BaseInitialData;

    public static void LoadResourcePreTransition(int deckDataId) { }
}
