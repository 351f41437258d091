/*
 * Steps a world on a quiet device while its list is flung, and prints the median and the slowest
 * hundredth of the step times. Rows supplies the list with its cells, all copies of one template
 * and all as high as that.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using App;
using Engine;

namespace Bench;

/// <summary>Flings a list of 10,000 rows with words and pictures, and measures the frames without their drawing.</summary>
static class ListBench
{
    const int WarmUp = 300, Frames = 1000;

    public static void Run()
    {
        var files = GameContent.Open();
        using var world = new World(files, new QuietDevice(Path.GetTempPath()));
        var canvas = world.NewScene("Bench").Add("Canvas");
        canvas.Add<Canvas>();
        var list = files.Template("LongList").Copy(canvas).Get<RecyclingList>()!;
        list.Source = new Rows(files.Template("ListRow"));

        var times = new double[Frames];
        // Rounds -300 to -1 do the same work but store nothing; the index into times begins at 0
        // with the first measured round.
        for (var i = -WarmUp; i < Frames; i++)
        {
            // Set before each step, so that every step begins at the same speed however the list
            // slows down.
            list.Velocity = new Vector2(0, 3000);
            var begun = Stopwatch.GetTimestamp();
            world.Step(1 / 60f);
            if (i >= 0) times[i] = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }
        // Sorted, entry 500 of the 1,000 is the median and entry 990 opens the slowest hundredth.
        Array.Sort(times);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"list: 10,000 rows flung at 3,000 units a second, {times[Frames / 2]:F3} ms a frame, "
            + $"{times[Frames * 99 / 100]:F3} ms in the slowest hundredth, {list.Content.Children.Count} objects"));
    }

    sealed class Rows(Node template) : IListSource
    {
        public int GetNumberOfCells(RecyclingList scroller) => 10_000;
        public float GetCellViewSize(RecyclingList scroller, int dataIndex) => template.Area!.Size.Y;

        public Node GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
        {
            var row = scroller.Take(template);
            // Written on every call, so the row is right whatever it showed before. Index 0 reads
            // as number 1.
            row.Find("Title")!.Get<Text>()!.Content = $"第{dataIndex + 1}回 れんしゅう";
            return row;
        }
    }
}
