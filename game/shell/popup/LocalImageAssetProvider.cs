using Duzoru.Model.Card;
using Engine;
using LumoCommon;
using LumoCommon.Core.Common;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Common;

/// <summary>Pictures that are there before anything is downloaded.</summary>
public sealed class LocalImageAssetProvider : SceneSingleton<LocalImageAssetProvider>
{
    [Authored] Sprite popupMaskImage = null!;

    // in the order of their numbers; roles begin at 1
    [Authored] Sprite[] attributeImage = [];
    [Authored] Sprite[] ringIconImage = [];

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
    public Sprite GetAttributeImage(CardAttribute attribute) => attributeImage[(int)attribute];
    public Sprite GetRoleTypeImage(JobRoleType roleType) => ringIconImage[(int)roleType - 1];
    public Sprite GetCrystalSSizeImage() => crystalSSizeImage;
    public Sprite GetGoldSSizeImage() => goldSSizeImage;
}
