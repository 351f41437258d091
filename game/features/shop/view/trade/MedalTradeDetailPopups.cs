/*
 * Opens a popup with the name and picture of one costume or item. Each subclass checks its data,
 * writes the texts and calls Open with its own picture loader. Open sets the cancel action, shows
 * the popup through DoShow and then starts the loader, which gives its sprite to the image.
 */
using System.Collections;
using Duzoru.AssetBundle.Costume;
using Duzoru.AssetBundle.Item;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>Shows by name and picture what an offer or a reward gives.</summary>
public abstract class MedalTradeDetailPopupParts : PopupView
{
    [Authored] Text ItemName = null!;
    [Authored] Image ItemImage = null!;
    /// <summary>
    /// May be absent from a layout, hence the null check in Open.
    /// </summary>
    [Authored(Optional = true)] HidePagePopupButton? cancelBtn;

    public void SetItemName(string? name) => Write(ItemName, name, "名前が存在しない");

    protected void Open(Node container, Action? shown, Action? closed, Func<Action<Sprite?>, IEnumerator> loadPicture)
    {
        // With no action given, the button keeps the one it had.
        if (closed != null) cancelBtn?.SetAction(closed);
        DoShow(container, shown);
        Run(loadPicture(ItemImage.Fit));
    }

    /// <summary>
    /// A missing text is logged and the old content stays, so that a gap in the data doesn't stop
    /// the popup from opening.
    /// </summary>
    protected static void Write(Text text, string? content, string whenMissing)
    {
        if (content == null) Log.Error(whenMissing);
        else text.Content = content;
    }
}

public sealed class MedalTradeCostumeDetailPopupParts : MedalTradeDetailPopupParts
{
    public sealed record InitialData(CostumeMstModel costumeMstModel, Action? cancelBtnAction);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var costume, var closed)) return;
        SetItemName(costume.Name);
        // The loader is passed as a function because Open supplies the callback that receives the
        // sprite.
        Open(container, action, closed, show => CostumeAssetLoader.Instance.LoadCostumeIconSprite(costume, show));
    }
}

public sealed class MedalTradeItemDetailPopupParts : MedalTradeDetailPopupParts
{
    public sealed record InitialData(ItemMstModel itemMstModel, Action? cancelBtnAction);

    [Authored] Text ItemExplain = null!;

    public void SetItemExplain(string? explain) => Write(ItemExplain, explain, "説明が存在しない");

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var item, var closed)) return;
        SetItemName(item.Name);
        SetItemExplain(item.Description);
        Open(container, action, closed, show => ItemAssetLoader.Instance.LoadItemLSprite(item, show));
    }
}
