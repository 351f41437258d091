using Engine;
using LumoCommon.Manager.Sound;
using LumoCommon.View;

namespace Duzoru.Controller.Profile;

/// <summary>The appeal card, lifted out of the pass: it turns once in the light and fills the screen.</summary>
public sealed class ProfileCardImageParts : Component
{
    [Authored] Image cardLImage = null!;
    /// <summary>The card, the dark behind it and the gleam on it: each knows "Show" and "Hide".</summary>
    [Authored] TweenView[] tweenViews = [];
    [Authored] Node touchDisableImage = null!;
    [Authored] SoundPlayData sound = null!;
    [Authored(Optional = true)] Calls onHidden = new();

    public void SetCardLImage(Sprite? sprite, Material? material) => (cardLImage.Sprite, cardLImage.Material) = (sprite, material);

    public void Show()
    {
        Node.Active = true;
        SoundManager.Instance?.Play(sound);
        Play("Show");
    }

    public void Hide() => Play("Hide");
    public void OnShowComplete() => SetTouchAble();

    public void OnHideComplete()
    {
        Node.Active = false;
        onHidden.Invoke(this);
    }

    public void SetTouchAble() => touchDisableImage.Active = false;
    public void SetTouchDisable() => touchDisableImage.Active = true;

    void Play(string name)
    {
        SetTouchDisable();
        foreach (var view in tweenViews)
        {
            view.Stop();
            view.Play(name);
        }
    }
}
