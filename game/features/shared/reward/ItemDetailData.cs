using Duzoru.AssetBundle.Object;
using Duzoru.Model.Art;
using Duzoru.Model.Job;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Common;

// What the item detail popup can tell of, beside an item by its id.

/// <summary>Anything that has a picture and words of its own. The picture may be put in later, once it is loaded.</summary>
public sealed class CommonItemDetailPopupData(Sprite? itemImage, string? itemName, string? itemDescription)
{
    public CommonItemDetailPopupData(MixImageHolder? picture, string? itemName, string? itemDescription)
        : this(picture?.ImageSprite, itemName, itemDescription) => itemMaterial = picture?.ImageMaterial;

    public Sprite? itemImage { get; set; } = itemImage;

    /// <summary>The mask of a composed picture.</summary>
    public Material? itemMaterial { get; set; }

    public string? itemName { get; set; } = itemName;
    public string? itemDescription { get; set; } = itemDescription;
}

/// <summary>A ring, by the art that it teaches.</summary>
public sealed record CommonJobDetailPopupData(JobMstModel jobMstModel, ArtMstModel artMstModel);

/// <summary>Gold or crystals.</summary>
public sealed record CommonObjectDetailPopupData(ObjectAssetLoader.Type type);
