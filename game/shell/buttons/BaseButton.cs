using Duzoru.Controller.Common;
using Engine;
using Zephan.Attribution;

namespace Duzoru.View.Common;

public enum ButtonAnimationType { Basic = 0, None = 1 }

/// <summary>
/// Stands beside a <see cref="Button"/> and hands its tap to the scene: to every component on the controller's object that
/// is a <typeparamref name="T"/>. So a button never holds its screen, and fits into any that understands it.
/// </summary>
public abstract class BaseButton<T> : Component, ITapHandler where T : class
{
    Button? button;
    string attributionToken = "";

    [Authored(Optional = true)] ButtonAnimationType animationType;

    protected Button Button => button ??= Get<Button>() ?? throw new InvalidOperationException($"{Path} needs a Button beside it");

    protected override void OnCreated() => SetButtonAnimationType(animationType);

    public virtual void OnPointerClick(Pointer pointer)
    {
        if (!Button.IsInteractable) return;
        BaseController.Tell<T>(handler =>
        {
            if (attributionToken != "") ZephanAttribution.TrackEvent(attributionToken);
            Execute(handler);
        });
    }

    public virtual void Execute(T controller) => Log.Warning("BaseButton.Execute is not overrided. Please override.");

    /// <summary>Taps are counted under this name.</summary>
    public void SetAttributionToken(string? token) => attributionToken = token ?? "";

    /// <summary>Buttons that can't be pressed for now shouldn't move under the finger either.</summary>
    public void SetButtonAnimationType(ButtonAnimationType type)
    {
        animationType = type;
        Button.Shrinks = type == ButtonAnimationType.Basic;
    }
}
