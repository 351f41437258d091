using Engine;
using LumoCommon;
using LumoCommon.Core.Common;

namespace Duzoru.View.Common;

/// <summary>
/// Covers the whole screen while the player must not press anything. Each reason has a switch of its own, not a counter:
/// hiding it once is enough, however often it was shown.
/// </summary>
public sealed class EventMask : SceneSingleton<EventMask>
{
    [Authored] Image apiMaskImage = null!;
    [Authored] Image transitionMaskImage = null!;
    [Authored] Image sceneMaskImage = null!;
    [Authored] Image purchaseMaskImage = null!;

    [Authored] public LoadingIcon LoadingIcon { get; private set; } = null!;

    bool IsWaiting => apiMaskImage.Enabled || transitionMaskImage.Enabled;

    protected override void OnCreated() => DontDestroyWrapper.DontDestroyOnLoad(Node);

    public void Show(MaskType type)
    {
        if (ImageOf(type) is { } image) image.Enabled = true;
        if (apiMaskImage.Enabled || transitionMaskImage.Enabled && !LoadingIcon.IsLoading) LoadingIcon.Show();
    }

    public void Hide(MaskType type)
    {
        if (ImageOf(type) is { } image) image.Enabled = false;
        HideIcon();
    }

    public void HideAll()
    {
        foreach (var type in Enum.GetValues<MaskType>()) ImageOf(type)!.Enabled = false;
        HideIcon();
    }

    /// <summary>Also true while the icon still fades out.</summary>
    public bool IsLoading() => IsWaiting || LoadingIcon.IsRunning;

    /// <summary>Shows developers which masks are up.</summary>
    public void SetColor(bool isColor)
    {
        var alpha = isColor ? 0.5f : 0;
        apiMaskImage.Color = new Color(1, 0, 0, alpha);
        transitionMaskImage.Color = new Color(0, 0, 1, alpha);
        sceneMaskImage.Color = new Color(0, 1, 0, alpha);
    }

    void HideIcon()
    {
        if (!IsWaiting && LoadingIcon.IsLoading) LoadingIcon.Hide();
    }

    Image? ImageOf(MaskType type) => type switch
    {
        MaskType.Api => apiMaskImage,
        MaskType.Transition => transitionMaskImage,
        MaskType.Scene => sceneMaskImage,
        MaskType.Purchase => purchaseMaskImage,
        _ => null,
    };
}
