/*
 * Acts as the source of a list with 10,000 invented rows: the list asks for their number, height
 * and cells, and a cell is filled from its index alone. Popups open as copies below this node.
 */
using System.Globalization;
using Engine;

namespace Duzoru.View.Debug;

/// <summary>Keeps the gallery of base templates alive: fills its long list, shows values and opens popups.</summary>
public sealed class Gallery : Component, IListSource
{
    static readonly string[] places = ["きりのリハーサル室", "木もれびステージ", "月夜の野外ホール", "こだまの谷"];

    [Authored] RecyclingList list = null!;
    [Authored] Node row = null!;
    [Authored] Sprite[] icons = [];
    [Authored] Text volume = null!;

    protected override void OnStarted() => list.Source = this;

    void SetVolume(float value) => volume.Content = value.ToString(CultureInfo.InvariantCulture);

    void Open(Node popup) => popup.Copy(Node);

    int IListSource.GetNumberOfCells(RecyclingList scroller) => 10_000;

    float IListSource.GetCellViewSize(RecyclingList scroller, int dataIndex) => row.Area!.Size.Y;

    Node IListSource.GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.Take(row);
        // The pictures repeat in turn. At least one is needed, or the remainder divides by zero.
        cell.Find("Icon")!.Get<Image>()!.Sprite = icons[dataIndex % icons.Length];
        // Set either way, since a cell may have served another row before.
        cell.Find("New")!.Active = dataIndex == 0;
        Write("Title", $"第{dataIndex + 1}回 れんしゅう");
        // Three rows share a place: 0 to 2 have the first, 3 to 5 the second, and 12 begins again.
        Write("Note", places[dataIndex / 3 % places.Length]);
        Write("Score", (12_480 + dataIndex * 7919 % 30_000).ToString("N0", CultureInfo.InvariantCulture));
        return cell;

        void Write(string name, string text) => cell.Find(name)!.Get<Text>()!.Content = text;
    }
}
