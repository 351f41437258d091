/*
 * Fills the item popup from one of several kinds of data, chosen by the runtime type given to
 * Show. Words are set at once, while a picture is either at hand or comes from a loader's routine
 * that ends in ShowPicture. That routine is held back until the base popup has been shown, and the
 * image stays hidden until a sprite arrives.
 */
using System.Collections;
using Duzoru.AssetBundle.Item;
using Duzoru.AssetBundle.Job;
using Duzoru.AssetBundle.Object;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Shows something that the player has or could get. Its picture may come a moment later.</summary>
public sealed class CommonItemDetailPopupView : PopupView, IReads<CommonItemDetailPopupData>
{
    [Authored] Text itemNameText = null!;
    [Authored] HyphenationTextComponent itemDescriptionText = null!;
    [Authored] Image itemImage = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        IEnumerator? picture;
        switch (data)
        {
            // A bare number is an item id. For an unknown id this is null, and the popup opens
            // without a picture.
            case int itemMstId: picture = Tell(itemMstId); break;
            case CommonItemDetailPopupData known:
                // Tell hides the image, so it has to come before ShowPicture, which shows it
                // again.
                Tell(known.itemName, known.itemDescription);
                ShowPicture(known.itemImage, known.itemMaterial);
                picture = null;
                break;
            case CommonJobDetailPopupData ring:
                Tell(ring.jobMstModel.JobName, $"「{ring.artMstModel.Name}」が習得できるリング");
                picture = JobAssetLoader.Instance.LoadJobSprite(ring.jobMstModel, ShowPicture);
                break;
            // Must stand before the next case, which takes every other type as crystals.
            case CommonObjectDetailPopupData { type: ObjectAssetLoader.Type.Gold } gold:
                Tell(Reward.MoneyName, "");
                picture = ObjectAssetLoader.Instance.LoadLSprite(gold.type, ShowPicture);
                break;
            case CommonObjectDetailPopupData crystal:
                Tell(Reward.CoinName, ObjectSpriteUtil.CrystalDescription);
                picture = ObjectAssetLoader.Instance.LoadLSprite(crystal.type, ShowPicture);
                break;
            // Unknown data leaves before the base call, so nothing opens.
            default: return;
        }
        base.Show(container, data, action);
        // only now is the popup awake
        if (picture != null) Run(picture);
    }

    IEnumerator? Tell(int itemMstId)
    {
        itemImage.Enabled = false;
        if (ItemMstModelRepository.Instance.GetByItemMstId(itemMstId) is not { } item)
        {
            Log.Error($"[CommonItemDetailPopupView] Error - ItemMst not found! ID:{itemMstId}");
            return null;
        }
        Tell(item.Name, item.Description);
        return ItemAssetLoader.Instance.LoadItemLSprite(item, ShowPicture);
    }

    void Tell(string? name, string? description)
    {
        itemNameText.Content = name ?? "";
        itemDescriptionText.SetText(description);
        itemImage.Enabled = false;
    }

    void ShowPicture(Sprite? sprite) => ShowPicture(sprite, null);

    void ShowPicture(Sprite? sprite, Material? material)
    {
        (itemImage.Sprite, itemImage.Material) = (sprite, material);
        // A null sprite keeps the image hidden instead of drawing an empty one.
        itemImage.Enabled = sprite != null;
    }
}
