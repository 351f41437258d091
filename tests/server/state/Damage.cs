namespace Tests;

/// What befalls files on real disks.
public static class Damage
{
    public static TheoryData<string> Ways => ["emptied", "halved", "noise", "changed", "gone", "zeros", "headless", "foreign"];

    public static void Do(string way, string file)
    {
        var (content, dice) = (File.ReadAllBytes(file), Engine.Dice.Fixed("damage", 1));
        switch (way)
        {
            case "emptied": content = []; break;
            case "halved": content = content[..(content.Length / 2)]; break;
            case "noise": dice.NextBytes(content); break;
            case "zeros": Array.Clear(content); break;
            case "headless": content = content[Math.Min(512, content.Length / 2)..]; break;
            // what another program would take for a good file
            case "foreign": content = "{}"u8.ToArray(); break;
            case "changed": dice.NextBytes(content.AsSpan(PlaceInUse(content), Math.Min(16, content.Length / 2))); break;
        }
        // copies of a data folder may share their files
        File.Delete(file);
        if (way != "gone") File.WriteAllBytes(file, content);
    }

    /// From the middle on, but not in a database's empty room, where no change matters.
    static int PlaceInUse(byte[] content)
    {
        var middle = content.Length / 2;
        return Math.Clamp(middle + content.AsSpan(middle).IndexOfAnyExcept((byte)0), 0, Math.Max(0, content.Length - 16));
    }
}
