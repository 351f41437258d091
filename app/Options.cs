using System.Globalization;
using System.Numerics;
using App.Steps;
using Duzoru.Config;
using Engine;
using Server;

namespace App;

/// <summary>What ./play was asked to do.</summary>
sealed record Options
{
    /// <summary>./play shows it before anything is built, and refuses what it doesn't name.</summary>
    public static string Help
    {
        get
        {
            using var text = new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("help.txt")!);
            return text.ReadToEnd();
        }
    }

    public string? Show { get; private set; }
    public string? Shot { get; private set; }
    public string? Steps { get; private set; }
    public string? Wav { get; private set; }
    public bool Window { get; private set; }
    public bool SkipTutorial { get; private set; }
    public Vector2 Screen { get; private set; } = new(750, 1334);

    /// <summary>Nothing for whoever plays here.</summary>
    public AccountKind? Player { get; private set; }
    public bool FirstVisits { get; private set; }

    public bool Download { get; private set; }
    public List<string> Sheet { get; } = [];
    public bool Debug { get; private set; }
    public int Seed { get; private set; }

    /// <summary>Nothing for the machine's own time.</summary>
    public DateTimeOffset? At { get; private set; }

    /// <summary>For the next start within a run: its clock goes on, and nobody has set it.</summary>
    public Options Again => this with { At = null };

    public bool KnowsTheGame =>
        Player is { } kind ? kind != AccountKind.Newcomer : SkipTutorial || Show is not (null or Command.FirstScene);

    /// <summary>Runs without a window, on a clock of its own.</summary>
    public bool IsStepped => Steps != null ? !Window : Shot != null;

    /// <summary>Nothing for the usual place.</summary>
    public string? Data { get; private set; }

    /// <summary>Throws an <see cref="ArgumentException"/> that says what can't be understood.</summary>
    public static Options Read(string[] arguments)
    {
        var options = Parse(arguments);
        // the command line comes last, and so has the last word
        return options.Steps is { } file ? Parse([.. Step.OptionsOf(file), .. arguments]) : options;
    }

    static Options Parse(string[] arguments)
    {
        var options = new Options();
        string? at = null, seed = null;
        var left = new Queue<string>(arguments);
        while (left.TryDequeue(out var name))
        {
            switch (name)
            {
                case "--show": options.Show = SceneNames.Resolve(Next()); break;
                case "--shot": options.Shot = Next(); break;
                case "--steps": options.Steps = Next(); break;
                case "--wav": options.Wav = Next(); break;
                case "--skip-tutorial": options.SkipTutorial = true; break;
                case "--window": options.Window = true; break;
                case "--screen": options.Screen = Upright(Size(Next())); break;
                case "--data": options.Data = Next(); break;
                case "--player": options.Player = Account(Next()); break;
                case "--first-visits": options.FirstVisits = true; break;
                case "--at": at = Next(); break;
                case "--seed": seed = Next(); break;
                case "--download": options.Download = true; break;
                case "--sheet":
                    do options.Sheet.Add(Next());
                    while (left.TryPeek(out var next) && !next.StartsWith('-'));
                    break;
                case "--debug": options.Debug = true; break;
                default: throw new ArgumentException($"\"{name}\" is unknown.\n{Help}");
            }

            string Next() => left.TryDequeue(out var value) ? value : throw new ArgumentException($"{name} needs a value.\n{Help}");
        }
        if (options.IsStepped) options.At = Moment.Usual;
        if (at != null) options.At = Moment.Read(at, options.At ?? TimeProvider.System.GetUtcNow());
        options.Seed = seed != null ? Number(seed) : options.IsStepped ? 1 : Dice.AnySeed();
        options.Debug |= DebugScenes.Holds(options.Show);
        return options;
    }

    static AccountKind Account(string name) => Enum.TryParse<AccountKind>(name, ignoreCase: true, out var kind) && Enum.IsDefined(kind)
        ? kind
        : throw new ArgumentException($"\"{name}\" is no prepared coach.\n{Help}");

    static int Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new ArgumentException($"\"{text}\" is no number.");

    // layouts grow in height, but need all of the usual one: like a wide window, a wide screen has room left at its sides
    static Vector2 Upright(Vector2 screen) => screen with { X = MathF.Min(screen.X, MathF.Round(screen.Y * 750 / 1334)) };

    static Vector2 Size(string text) =>
        text.Split('x') is [var width, var height] && new Vector2(Number(width), Number(height)) is { X: > 0, Y: > 0 } size
            ? size
            : throw new ArgumentException($"\"{text}\" is no size of a screen; write 750x1334.");
}
