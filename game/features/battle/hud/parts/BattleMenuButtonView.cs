/*
 * Reads and switches whether the battle's menu button can be pressed; the button itself holds that
 * state.
 */
using Engine;

namespace Duzoru.View.Battle;

public sealed class BattleMenuButtonView : Component
{
    [Authored] Button menuButton = null!;

    public bool GetMenuButtonInteractable() => menuButton.Interactable;
    public void ButtonEnabled() => menuButton.Interactable = true;
    public void ButtonDisabled() => menuButton.Interactable = false;
}
