using System.Globalization;
using Engine;

namespace Duzoru.View.Debug;

/// <summary>Keeps the gallery of base templates alive: fills its long list, shows values and opens popups.</summary>
public sealed class Gallery : Component, IListSource
{
    [Authored] RecyclingList list = null!;
    [Authored] Node row = null!;
    [Authored] Text volume = null!;

    protected override void OnStarted() => list.Source = this;

    void SetVolume(float value) => volume.Content = value.ToString(CultureInfo.InvariantCulture);

    void Open(Node popup) => popup.Copy(Node);

    int IListSource.GetNumberOfCells(RecyclingList scroller) => 10_000;

    float IListSource.GetCellViewSize(RecyclingList scroller, int dataIndex) => row.Area!.Size.Y;

    Node IListSource.GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.Take(row);
        cell.Find("Title")!.Get<Text>()!.Content = $"第{dataIndex + 1}回 れんしゅう";
        return cell;
    }
}
