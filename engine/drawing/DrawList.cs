using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws the lineup, from back to front.</summary>
sealed class DrawList(Lineup lineup)
{
    readonly Painter painter = new();
    readonly Upcoming upcoming = new();
    readonly HashSet<Texture> missing = [], expected = [];
    readonly Dictionary<Texture, long> foreseen = [];
    readonly List<Material> expectedLooks = [];
    Matrix4x4[] views = [];

    public Sheets Sheets => painter.Sheets;

    /// <summary>Lets go of what was drawn ahead before that frame, and hasn't been shown after all.</summary>
    public void DropForeseen(long before)
    {
        foreach (var (picture, frame) in foreseen)
            if (frame < before && foreseen.Remove(picture)) picture.DropAhead();
    }

    /// <summary>To be made ready with the next frame, though nothing shows it yet.</summary>
    public void Expect(Texture picture) => expected.Add(picture);

    public void Expect(Material material) => expectedLooks.Add(material);

    /// <summary>Has a worker draw what will soon be shown.</summary>
    public Task Foresee(Texture picture, Outside workers)
    {
        // the scale is known with the first frame
        if (painter.Sheets.Frame == 0 || !painter.Lacks(picture)) return Task.CompletedTask;
        foreseen[picture] = painter.Sheets.Frame;
        return workers.Run(picture.Name, picture.Plan(painter.Scale));
    }

    public void Want(Upcoming.Wanted[] pictures, Outside workers) => upcoming.Want(pictures, painter, workers);

    public void Draw(SKCanvas canvas, Rect place, float scale)
    {
        var cameras = lineup.Update().Cameras;
        if (views.Length < cameras.Count) views = new Matrix4x4[cameras.Count];
        for (var i = 0; i < cameras.Count; i++) views[i] = cameras[i].ToPixels(place);
        TellWatchers(place);

        painter.Begin(canvas, scale);
        Prepare();
        upcoming.Send(painter, place.Min);
        foreach (var material in expectedLooks)
        {
            try { painter.DrawUnseen(material, place.Min); }
            catch (Exception exception) { Log.Error("An expected look", exception); }
        }
        expectedLooks.Clear();
        Clip? clip = null;
        var window = default(ClipWindow);
        var entries = lineup.Entries;
        painter.Covers.Collect(entries, views, place);
        for (var i = 0; i < entries.Length; i++)
        {
            ref readonly var entry = ref entries[i];
            if (entry.Alpha <= 0) continue;
            painter.Covers.Reach(i);
            ref readonly var view = ref views[entry.Camera];
            var toPixels = entry.Renderer.Node.World3D * view;
            // behind the eye
            if (toPixels.M44 <= 0) continue;
            if (entry.Clip != window.Clip) window = new ClipWindow(entry.Clip, view, scale);
            if (window.Hides(entry.Renderer, toPixels)) continue;
            if (entry.Clip != clip)
            {
                clip = entry.Clip;
                painter.ClipTo(clip, view);
            }
            (painter.Alpha, painter.Additive) = (entry.Alpha, false);
            painter.Place(toPixels);
            painter.Material = entry.Renderer.Material;
            try { entry.Renderer.Draw(painter); }
            catch (Exception exception) { Log.Error(entry.Renderer.Path, exception); }
        }
        painter.ClipTo(null, default);
        painter.End();
    }

    /// <summary>
    /// A new scene may bring a hundred pictures: all processors draw them. They join their sheets before anything is drawn, or
    /// each would send its whole sheet to the graphics card once more.
    /// </summary>
    void Prepare()
    {
        foreach (ref readonly var entry in lineup.Entries)
            if (entry.Alpha > 0 && entry.Renderer.MixedPicture is { } picture && !Sheets.Keep(picture)) missing.Add(picture);
        if (missing.Count + expected.Count == 0) return;
        missing.UnionWith(expected.Where(painter.Lacks));
        Parallel.ForEach(missing, picture => picture.DrawAhead(painter.Scale));
        foreach (var picture in missing)
        {
            painter.Take(picture);
            foreseen.Remove(picture);
        }
        foreach (var picture in expected) Sheets.Find(picture).Sheet.IsExpected = true;
        missing.Clear();
        expected.Clear();
        Sheets.ReleasePassed();
    }

    void TellWatchers(in Rect place)
    {
        foreach (var (watcher, renderer, camera) in lineup.Watched.ToArray())
        {
            if (renderer.Bounds is { } bounds && !IsSeen(bounds, renderer.Node.World3D * views[camera], place)) continue;
            try { watcher.OnSeenBy(lineup.Cameras[camera]); }
            catch (Exception exception) { Log.Error(renderer.Path, exception); }
        }
    }

    static bool IsSeen(in Rect bounds, in Matrix4x4 toPixels, in Rect place) =>
        ClipWindow.InPixels(bounds, toPixels) is { } covered && covered.Overlaps(place);
}
