/*
 * Shows a poster whose title and picture names come from the caller, not from a stored model, with
 * a button that opens the shop top at one list.
 */
using Duzoru.Controller.Shop;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.MyPage;

/// <summary>Tells a newer player of the pack that pays every day.</summary>
public sealed class MyPageHelpPackAppealPopup : PosterPopup
{
    public sealed record InitialData(string? title, string? assetBundleName, string? resourceName);

    const string PackList = "SpecialCoinShopListParts";

    InitialData initialData = null!;

    protected override (string? Bundle, string? Name)? Picture => (initialData.assetBundleName, initialData.resourceName);

    public override void Show<T>(Node container, T data, Action? action)
    {
        // The data must be in the field before Show, since Picture reads it without a null check.
        // Data of another type opens nothing.
        if (data is not InitialData given) return;
        (initialData, titleText.Content) = (given, given.title ?? "");
        LeadTo(nameof(SceneType.ShopTop), new ShopTopController.InitialData(PackList));
        Show(container, action);
    }
}
