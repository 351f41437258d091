namespace Server;

public sealed record ServerOptions
{
    /// Keys, the certificate and the players' progress live here between runs.
    public required string Data { get; init; }

    /// The content folder of the game.
    public required string Content { get; init; }

    /// New players know the game already.
    public bool SkipTutorial { get; init; }

    /// What a new player begins as, and whether a prepared one has yet to see what is shown once.
    public AccountKind Player { get; init; }
    public bool FirstVisits { get; init; }

    /// Accounts on their way to another data folder wait here: a folder that all games on this machine share.
    public string Transfers { get => field ?? Path.Combine(Data, "transfers"); init; }

    /// Whether a change is on the disk before it is answered. Off only for data that are thrown away afterwards.
    public bool Flushes { get; init; } = true;

#pragma warning disable RS0030 // the game's clock until it is handed another
    public TimeProvider Clock { get; init; } = TimeProvider.System;
#pragma warning restore RS0030

    /// Whether a clock that is behind the save is right, as when somebody has set it on purpose. Otherwise the player is asked.
    public bool TrustsClock { get; init; }

    /// The same seed and the same calls bring the same luck.
    public int Seed { get; init; } = 1;

    /// The calls that are marked for developers are known.
    public bool Debug { get; init; }

    public Trouble Trouble { get; init; } = new();

    /// Ports on this machine; 0 takes free ones.
    public int Port { get; init; }
    public int FilesPort { get; init; }

    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
