namespace Duzoru.View.Common;

/// <summary>
/// A popup's template together with the record that it reads, so that the compiler checks what it is opened with.
/// Declare it as a static field of the controller or extension that opens it: the content check then looks whether each
/// scene with that component lists the template, and whether the template's view reads the record.
/// </summary>
public sealed record Popup<TData>(string Name) : IPopup
{
    Type IPopup.Data => typeof(TData);
}

/// <summary>A popup that is opened without data.</summary>
public sealed record PlainPopup(string Name) : IPopup
{
    Type? IPopup.Data => null;
}

/// <summary>Marks a view that reads a record from elsewhere. The records that are nested in it need no mark.</summary>
public interface IReads<TData>;

interface IPopup
{
    string Name { get; }
    Type? Data { get; }
}
