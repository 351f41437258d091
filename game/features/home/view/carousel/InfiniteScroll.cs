using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Fills the cards of an <see cref="InfiniteScroll"/> as they come round.</summary>
public interface IInfiniteScrollSetup
{
    /// <summary>The cards have been made.</summary>
    void OnPostSetupItems();

    void OnUpdateItem(int itemCount, Node obj);
}

/// <summary>The home's endless row: its cards hang in an arch, and lean away from the middle.</summary>
public sealed class InfiniteScroll : CoverFlow
{
    const float adjustDuration = 0.4f;

    [Authored] Node cardButtonPrefab = null!;
    [Authored(Optional = true)] int instantateItemCount = 9;

    /// <summary>A card in the middle has this scale, and one at <see cref="scaleRange"/> from it <see cref="scaleCoeff"/> less.</summary>
    [Authored] float scaleMax, scaleCoeff, scaleRange;

    /// <summary>How far a card at <see cref="scaleRange"/> has sunk, and by how many degrees it leans.</summary>
    [Authored] float sink, lean;

    IInfiniteScrollSetup setup = null!;

    public void Init(IInfiniteScrollSetup coverflow) =>
        (setup, endlessCovers, glideSeconds, inertia) = (coverflow, instantateItemCount, adjustDuration, true);

    /// <param name="count">After so many the row begins again.</param>
    public void CreateReserveInstance(int count)
    {
        Show(cardButtonPrefab, Math.Max(count, 1), (card, index) => setup.OnUpdateItem(index, card));
        setup.OnPostSetupItems();
    }

    protected override void Shape(Node cover, float x)
    {
        var far = x / scaleRange;
        cover.Scale = new Vector3(MathF.Max(0, scaleMax - scaleCoeff * far * far));
        cover.Turn = new Vector3(0, 0, -lean * far);
        cover.Area!.AnchoredPosition = new Vector2(x, -sink * far * far);
    }
}
