using Engine;

namespace Duzoru.View.Battle;

/// <summary>
/// Stands beside a figure, and spares the work of moving and drawing her slot while only other cameras than the stage's see it.
/// </summary>
public sealed class CharacterActivateView : Component, IWatchesCameras
{
    const string FrontCameraName = "FrontSpriteCamera";

    CharacterSlotView? characterSlotView;
    List<Renderer> renderers = [];
    bool isRendered, currentState = true;

    public void Setup()
    {
        characterSlotView = Node.FindUp<CharacterSlotView>();
        renderers = characterSlotView?.Node.FindAllDown<Renderer>() ?? [];
    }

    public void OnSeenBy(Camera camera)
    {
        isRendered |= camera.Node.Name == FrontCameraName;
        if (currentState == isRendered) return;
        currentState = isRendered;
        if (renderers.Count == 0) Setup();
        else Switch(currentState);
    }

    protected override void OnFrame() => isRendered = false;

    void Switch(bool isOn)
    {
        // its own renderer stays on, or no camera would ever tell of the figure again
        foreach (var renderer in renderers.Where(renderer => renderer.IsAlive())) renderer.Enabled = isOn || renderer.Node == Node;
        Get<Animator>()?.Enabled = isOn;
    }
}
