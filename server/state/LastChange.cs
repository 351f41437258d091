namespace Server;

/// When something was saved last, and what the machine's clock said then. Saves of older builds don't know.
sealed class LastChange
{
    /// Beside the answers, in no player's drawer.
    static readonly PartKey Key = new(AnswerBook.Owner, "last change");

    public DateTime At { get; set; }
    public DateTime Machine { get; set; }

    public static LastChange? In(SaveFile save) =>
        save.Parts.TryGetValue(Key, out var text) ? PartForm.Read<LastChange>(text, out _) : null;

    public void Note(Dictionary<PartKey, byte[]?> changes) => changes[Key] = PartForm.Write(this, typeof(LastChange));
}
