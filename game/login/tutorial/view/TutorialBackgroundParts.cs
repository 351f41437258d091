using Duzoru.AssetBundle.Background;
using Engine;
using Zephan;

namespace Duzoru.View.Tutorial;

/// <summary>What lies behind the story: the town's stage, or the world around it.</summary>
public sealed class TutorialBackgroundParts : Component
{
    public enum TutorialBackgroundType { None = 0, World = 1, Story = 2 }

    const string ResourceNameWorld = "TutorialWorld", ResourceNameStory = "DefaultDaytime";

    [Authored] Image backgroundImage = null!;
    [Authored] Node MonitorEffectImage = null!;

    /// <summary>The object needs no scene yet for this. Nothing calls back for <see cref="TutorialBackgroundType.None"/>.</summary>
    public void Setup(TutorialBackgroundType type, Action? callback)
    {
        if (type == TutorialBackgroundType.None) return;
        var isStory = type == TutorialBackgroundType.Story;
        var name = isStory ? ResourceNameStory : ResourceNameWorld;
        ZephanCoroutine.Process(AppBackgroundAssetLoader.Instance.LoadAppBackground(name, picture =>
        {
            backgroundImage.Sprite = picture;
            MonitorEffectImage.Active = isStory;
            callback?.Invoke();
        }));
    }
}
