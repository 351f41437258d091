using Engine;
using LumoCommon.Config;
using Zephan;

namespace LumoCommon.Manager.Sound;

/// <summary>What a finger does to a control.</summary>
public enum ControlEvent { PointerClick, PointerDown, PointerUp, PointerEnter, PointerExit }

/// <summary>
/// Gives a control or a plain tap area its sound. It stands before the control's own component, which may hide the object within its tap.
/// </summary>
public sealed class SoundEventTrigger : Component, ITapHandler, IPressHandler, IReleaseHandler, IEnterHandler, IExitHandler
{
    [Authored(Optional = true)] ControlEvent eventID;
    [Authored(Optional = true)] public CommonSeType Type { get; set; }

    public void OnPointerClick(Pointer pointer) => Sound(ControlEvent.PointerClick);
    public void OnPointerDown(Pointer pointer) => Sound(ControlEvent.PointerDown);
    public void OnPointerUp(Pointer pointer) => Sound(ControlEvent.PointerUp);
    public void OnPointerEnter(Pointer pointer) => Sound(ControlEvent.PointerEnter);
    public void OnPointerExit(Pointer pointer) => Sound(ControlEvent.PointerExit);

    bool CanBePressed => Get<Control>() is { } control
        ? control.IsInteractable
        : Node.Components.Any(static part => part is (ITapHandler or IPressHandler) and not SoundEventTrigger && part.Enabled);

    void Sound(ControlEvent happened)
    {
        if (happened != eventID || !CanBePressed) return;
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(Type));
    }
}
