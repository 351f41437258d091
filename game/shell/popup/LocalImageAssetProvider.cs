using Engine;
using LumoCommon;
using LumoCommon.Core.Common;

namespace Duzoru.View.Common;

/// <summary>Pictures that are there before anything is downloaded.</summary>
public sealed partial class LocalImageAssetProvider : SceneSingleton<LocalImageAssetProvider>
{
    [Authored] Sprite popupMaskImage = null!;

    [Authored] Sprite crystalSSizeImage = null!;
    [Authored] Sprite goldSSizeImage = null!;

    /// <summary>Nothing while the common scene is still on its way; asking for the instance would complain then.</summary>
    internal static LocalImageAssetProvider? Provided => World.Current.Find<LocalImageAssetProvider>();

    protected override void OnCreated()
    {
        if (Instance is { } first && first != this) Node.Destroy();
        else DontDestroyWrapper.DontDestroyOnLoad(Node);
    }

    public Sprite GetPopupMaskImage() => popupMaskImage;
    public Sprite GetCrystalSSizeImage() => crystalSSizeImage;
    public Sprite GetGoldSSizeImage() => goldSSizeImage;
}
