using System.Globalization;
using System.Numerics;

namespace App;

/// <summary>What ./play was asked to do.</summary>
sealed record Options
{
    public const string Help = """
        ./play                  plays the game
          --show NAME           shows one scene or template alone
          --shot FILE           saves what is shown as a picture and leaves
          --steps FILE          plays a file of steps without a window; leaves with 0, or with the line that failed
          --wav FILE            writes what would have been heard
          --window              plays the steps in a window, at their real pace
          --screen WxH          the screen that the game is told of (750x1334)
          --data DIR            keeps the player's data there
          --skip-tutorial       a new player knows the game already; so it is with --show
        """;

    public string? Show { get; private set; }
    public string? Shot { get; private set; }
    public string? Steps { get; private set; }
    public string? Wav { get; private set; }
    public bool Window { get; private set; }
    public bool SkipTutorial { get; private set; }
    public Vector2 Screen { get; private set; } = new(750, 1334);

    /// <summary>Nothing for the usual place.</summary>
    public string? Data { get; private set; }

    /// <summary>Throws an <see cref="ArgumentException"/> that says what can't be understood.</summary>
    public static Options Read(string[] arguments)
    {
        var options = new Options();
        var left = new Queue<string>(arguments);
        while (left.TryDequeue(out var name))
        {
            switch (name)
            {
                case "--show": options.Show = Next(); break;
                case "--shot": options.Shot = Next(); break;
                case "--steps": options.Steps = Next(); break;
                case "--wav": options.Wav = Next(); break;
                case "--skip-tutorial": options.SkipTutorial = true; break;
                case "--window": options.Window = true; break;
                case "--screen": options.Screen = Size(Next()); break;
                case "--data": options.Data = Next(); break;
                default: throw new ArgumentException($"\"{name}\" is unknown.\n{Help}");
            }

            string Next() => left.TryDequeue(out var value) ? value : throw new ArgumentException($"{name} needs a value.\n{Help}");
        }
        return options;
    }

    static Vector2 Size(string text) =>
        text.Split('x') is [var width, var height]
            && int.TryParse(width, CultureInfo.InvariantCulture, out var x) && int.TryParse(height, CultureInfo.InvariantCulture, out var y) && x > 0 && y > 0
            ? new Vector2(x, y)
            : throw new ArgumentException($"\"{text}\" is no size of a screen; write 750x1334.");
}
