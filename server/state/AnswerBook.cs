using System.Text;

namespace Server;

/// The answers to the latest changes, saved together with those changes: a client that missed one sends its call again,
/// and gets it even if the server has been started anew meanwhile.
sealed class AnswerBook(SaveFile save)
{
    /// They lie in a drawer of their own, a row each, and the newest takes the row of the oldest.
    public const int Owner = -1;

    const int Kept = 32;

    static readonly PartKey Next = new(Owner, "next");

    public byte[]? Find(string change)
    {
        var heading = Heading(change);
        return Enumerable.Range(0, Kept).Select(row => save.Parts.GetValueOrDefault(KeyOf(row)))
            .FirstOrDefault(row => row.AsSpan().StartsWith(heading))?[heading.Length..];
    }

    public void Note(string change, byte[] answer, Dictionary<PartKey, byte[]?> changes)
    {
        var row = save.Parts.GetValueOrDefault(Next)?[0] ?? 0;
        changes[KeyOf(row)] = [.. Heading(change), .. answer];
        changes[Next] = [(byte)((row + 1) % Kept)];
    }

    static byte[] Heading(string change) => Encoding.UTF8.GetBytes($"{change}\n");

    static PartKey KeyOf(int row) => new(Owner, $"answer {row}");
}
