using Engine;

namespace Duzoru.View.Debug;

/// <summary>A popup that comes and goes by itself, without the scenes that popups of the game belong to.</summary>
public sealed class GalleryPopup : Component
{
    [Authored] Node window = null!;
    [Authored] Group fading = null!;

    protected override void OnEnabled()
    {
        fading.Alpha = 0;
        fading.FadeTo(1, 0.12f);
        window.Scale = new(0.5f);
        window.ScaleTo(1, 0.18f).Ease(Ease.OutBack);
    }

    void Close()
    {
        fading.Interactable = false;
        fading.FadeTo(0, 0.13f);
        window.ScaleTo(0.5f, 0.2f).OnComplete(Node.Destroy);
    }

    void Open(Node popup) => popup.Copy(Node.Parent);
}
