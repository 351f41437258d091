/*
 * Offers a list of 10,000 invented rows as a scene of its own. On start it names itself the list's
 * source, and the list then asks it for the number, the height and the cells. A cell's content
 * follows from its index alone, so nothing is stored per row.
 */
using System.Globalization;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Shows all base templates in use, to look at and to try.</summary>
public sealed class GalleryController : BaseController, IListSource
{
    static readonly string[] places = ["霧のリハーサル室", "木もれびステージ", "月夜の野外ホール", "こだまの谷"];

    [Authored] RecyclingList list = null!;
    [Authored] Node row = null!;
    [Authored] Sprite[] icons = [];
    [Authored] Text volume = null!;

    protected override void OnStarted() => list.Source = this;

    void SetVolume(float value) => volume.Content = value.ToString(CultureInfo.InvariantCulture);

    int IListSource.GetNumberOfCells(RecyclingList scroller) => 10_000;

    float IListSource.GetCellViewSize(RecyclingList scroller, int dataIndex) => row.Area!.Size.Y;

    Node IListSource.GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.Take(row);
        cell.Find("Icon")!.Get<Image>()!.Sprite = icons[dataIndex % icons.Length];
        cell.Find("New")!.Active = dataIndex == 0;
        Write("Title", $"第{dataIndex + 1}回 練習");
        Write("Note", places[dataIndex / 3 % places.Length]);
        // The remainder is taken before the sum, so scores stay from 12,480 to 42,479. Row 4 gives
        // 31,676 % 30,000 = 1,676, and so 14,156.
        Write("Score", (12_480 + dataIndex * 7919 % 30_000).Grouped());
        return cell;

        void Write(string name, string text) => cell.Find(name)!.Get<Text>()!.Content = text;
    }
}
