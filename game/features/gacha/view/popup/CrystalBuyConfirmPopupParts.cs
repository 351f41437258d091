using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The crystals are too few; its button leads to where there are more.</summary>
public sealed class CrystalBuyConfirmPopupParts : PopupView
{
    public sealed record InitialData(int currentCoin);

    [Authored] Text crystalCountValueText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData initData) return;
        Initialize(initData);
        base.Show(container, data, action);
    }

    public void Initialize(InitialData initData) => crystalCountValueText.Content = initData.currentCoin.Grouped();
}
