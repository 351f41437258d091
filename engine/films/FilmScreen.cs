using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum FilmStatus { Stopped, Playing, Ended, Failed }

/// <summary>Plays films within its rectangle. Each play is answered once, at its end or when it can't be shown.</summary>
public sealed class FilmScreen : Graphic
{
    static readonly SKPaint paint = new() { IsAntialias = true };

    readonly Dictionary<string, Sprite?> pictures = [];
    readonly Dictionary<FilmLayer, TextLayout> texts = [];
    SoundPlayer? sound;
    Film? film;
    Routine? playing;
    Action<bool>? ended;
    float volume = 1, time;

    /// <summary>Played as soon as the screen is there.</summary>
    [Authored(Optional = true)] string start = "";

    public FilmStatus Status { get; private set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (sound != null) sound.Volume = value;
        }
    }

    /// <param name="path">A file of its own, as a server has sent it, or the name of one in content/films.</param>
    /// <param name="ended">Told whether the film was seen to its end; also when the screen is hidden before. Not
    /// called after <see cref="Stop"/>.</param>
    public void Play(string path, Action<bool>? ended = null)
    {
        Stop();
        this.ended = ended;
        try { film = Film.Read(File.ReadAllText(Find(path))); }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or FormatException)
        {
            Log.Warning($"film {path}: {exception.Message}");
            End(FilmStatus.Failed);
            return;
        }
        Status = FilmStatus.Playing;
        playing = Run(Playing());
        if (playing.Stopped) End(FilmStatus.Failed);
    }

    public void Stop()
    {
        ended = null;
        playing?.Stop();
        End(FilmStatus.Stopped);
    }

    /// <summary>As if it had been seen to its end.</summary>
    public void Skip() => time = film?.Length ?? 0;

    IEnumerator Playing()
    {
        time = 0;
        if (film!.Sheet is { } sheet)
        {
            sound ??= new SoundPlayer(World.Sounds);
            sound.SheetName = sheet;
            sound.CueName = film.Cue;
            sound.Volume = volume;
            sound.Play();
        }
        while (time < film.Length)
        {
            yield return null;
            time += World.Delta;
            Node.Touch();
        }
        End(FilmStatus.Ended);
    }

    void End(FilmStatus status)
    {
        (Status, film) = (status, null);
        sound?.Stop();
        foreach (var text in texts.Values) text.Dispose();
        texts.Clear();
        if (Node != null) Node.Touch();

        var told = ended;
        ended = null;
        told?.Invoke(status == FilmStatus.Ended);
    }

    protected internal override void OnStarted()
    {
        if (start.Length > 0) Play(start);
    }

    protected internal override void OnDisabled()
    {
        // whoever destroys it waits for nothing any more
        if (!this.IsAlive()) ended = null;
        playing?.Stop();
        End(FilmStatus.Stopped);
    }

    protected internal override void Draw(Painter painter)
    {
        if (film == null) return;
        var place = Node.Area!.Rect;
        painter.Fill(place, Color.Black);
        foreach (var layer in film.Layers)
        {
            var (alpha, part) = layer.At(time);
            if (alpha <= 0) continue;
            var at = Matrix3x2.CreateScale(Mix(layer.Scale, part)) * Matrix3x2.CreateRotation(Mix(layer.Turn, part) * MathF.PI / 180);
            at.Translation = place.Center + Vector2.Lerp(layer.Place.From, layer.Place.To, part);
            if (layer.Picture == null) Write(painter, layer, at, alpha);
            else if (FindPicture(layer.Picture) is { } sprite)
                painter.Draw(sprite, Matrix3x2.CreateTranslation((sprite.Pivot - new Vector2(0.5f)) * sprite.Size) * at,
                    layer.Color.WithAlpha(layer.Color.A * alpha));
        }
    }

    void Write(Painter painter, FilmLayer layer, Matrix3x2 at, float alpha)
    {
        var width = Node.Area!.Size.X - 80;
        if (!texts.TryGetValue(layer, out var text))
            texts[layer] = text = new TextLayout([new TextSpan(layer.Text, new TextStyle(layer.TextSize, true, false))],
                new Vector2(width, 0), wrap: true, 1.2f, layer.TextSize);
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(at.M31 - width / 2, at.M32 + text.Size.Y / 2);
        canvas.Scale(1, -1);
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.StrokeAndFill, 6);
        text.Draw(canvas, paint, Color.Black.WithAlpha(alpha * 0.45f), 0.5f, width);
        paint.Style = SKPaintStyle.Fill;
        text.Draw(canvas, paint, layer.Color.WithAlpha(layer.Color.A * alpha), 0.5f, width);
        canvas.Restore();
    }

    Sprite? FindPicture(string name)
    {
        if (pictures.TryGetValue(name, out var sprite)) return sprite;
        // a film that was sent may name what this game doesn't have: the rest of it is still seen
        try { sprite = (World.Files as ContentFiles)?.Values.Read<Sprite?>(name); }
        catch (FormatException exception) { Log.Warning($"{Path}: {exception.Message}"); }
        return pictures[name] = sprite;
    }

    string Find(string path) =>
        !System.IO.Path.IsPathRooted(path) && World.Files is ContentFiles files
            ? System.IO.Path.Combine(files.Folder, "films", System.IO.Path.GetFileName(path) + ".film")
            : path;

    static float Mix((float From, float To) range, float part) => range.From + (range.To - range.From) * part;
}
