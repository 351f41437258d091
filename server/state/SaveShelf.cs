using System.Globalization;
using Engine;

namespace Server;

/// The save of a data folder with what stands around it: checked copies from earlier starts and days, and files that were
/// found damaged. Nothing here is ever written over: what is damaged is set aside.
sealed class SaveShelf(ServerOptions options)
{
    const string Stamp = "yyyy-MM-dd_HHmmss";
    const int NewestKept = 3, DaysKept = 5, DamagedKept = 6, DigitsDrawn = 8;

    readonly string path = Path.Combine(options.Data, SaveFile.Name);
    readonly string copies = Path.Combine(options.Data, "copies"), damaged = Path.Combine(options.Data, "damaged");
    long copiedSeal;
    DateTime copiedDay;

    /// From when the copy is that took the place of a damaged save at this start.
    public DateTime? RestoredFrom { get; private set; }

    /// By the clock of that day. The last is made when the game closes.
    public DateTime LastCopied => Copies().FirstOrDefault().At;

    DateTime Now => WorldTime.Now(options.Clock).DateTime;

    string Journal => $"{path}-journal";

    public SaveFile Open()
    {
        var save = File.Exists(path) && File.Exists(Journal) ? OpenAfterCrash() : SaveFile.Open(path, options.Flushes);
        if (save == null)
        {
            SetAside(path);
            SetAside(Journal);
            SaveFile.Write(path, NewestGoodCopy() ?? OldSaves.Read(options.Data, options.Log), options.Flushes);
            OldSaves.PutAway(options.Data);
            save = SaveFile.Open(path, options.Flushes) ?? throw new IOException($"{path} doesn't keep what is written to it");
        }
        Try(() => TakeBackInto(save));
        Copy(save);
        return save;
    }

    /// For games that run through the night.
    public void CopyDaily(SaveFile save)
    {
        if (Now.Date > copiedDay) Copy(save);
    }

    /// A copy that can't be made now costs no progress: the next start tries again.
    public void Copy(SaveFile save)
    {
        copiedDay = Now.Date;
        if (save.Parts.Count == 0 || save.Seal == copiedSeal) return;
        Try(() =>
        {
            var all = Copies();
            if (all.Count == 0 || SealOf(all[0].Path) != save.Seal) WriteCopy(save, $"{all.FirstOrDefault().Number + 1:D6}");
            copiedSeal = save.Seal;
            all = Copies();
            foreach (var old in all.Skip(NewestKept).Except(all.DistinctBy(copy => copy.At.Date).Take(DaysKept))) File.Delete(old.Path);
        });
    }

    /// A name without a number is for good: such a copy is neither thrown away nor taken in a damaged save's place.
    public void WriteCopy(SaveFile save, string name) => SaveFile.Write(
        Path.Combine(copies, $"{name} {Now.ToString(Stamp, CultureInfo.InvariantCulture)}.db"), save.Parts, options.Flushes);

    /// SQLite plays the journal of a crash into whatever bears the save's name, also into a backup that the player has put there since.
    /// A save that is whole needs none, and one that doesn't become whole by it stays as it was found.
    SaveFile? OpenAfterCrash()
    {
        var found = $"{path}.{Guid.NewGuid():N}.part";
        Try(() => WholeFile.Write(found, beside => File.Copy(path, beside, overwrite: true)));
        if (SealOf(found) != null) File.Delete(Journal);
        var save = SaveFile.Open(path, options.Flushes);
        if (save == null && File.Exists(found)) File.Move(found, path, overwrite: true);
        File.Delete(found);
        return save;
    }

    void Try(Action copy)
    {
        try
        {
            copy();
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem))
        {
            options.Log($"No copy of the save was made: {problem.Message}");
        }
    }

    IEnumerable<KeyValuePair<PartKey, byte[]>>? NewestGoodCopy()
    {
        foreach (var copy in Copies())
        {
            using var good = SaveFile.Open(copy.Path);
            if (good == null) SetAside(copy.Path);
            else
            {
                RestoredFrom = copy.At;
                return good.Parts;
            }
        }
        return null;
    }

    /// Older builds took a save for damaged that had been sealed under another system language. It becomes a copy for good, and whoever
    /// hasn't begun anew since goes on from the newest.
    void TakeBackInto(SaveFile save)
    {
        foreach (var file in Aside().OrderByDescending(aside => aside.LastWriteTimeUtc).ToList())
        {
            using var good = SaveFile.Open(file.FullName);
            if (good == null) continue;
            if (!save.Parts.Keys.Any(IsPlayers))
                save.Commit(save.Parts.Keys.Union(good.Parts.Keys).ToDictionary(key => key, good.Parts.GetValueOrDefault));
            file.MoveTo(Path.Combine(Directory.CreateDirectory(copies).FullName, $"language {file.Name}"));
        }

        static bool IsPlayers(PartKey key) => key.Owner > World.Nobody;
    }

    /// Null also where a copy is locked: that mustn't keep the next from being made.
    static long? SealOf(string copy)
    {
        try
        {
            using var save = SaveFile.Open(copy);
            return save?.Seal;
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem)) { return null; }
    }

    /// The newest first. They are numbered, since a clock may be set back.
    List<(string Path, int Number, DateTime At)> Copies()
    {
        var found = new List<(string Path, int Number, DateTime At)>();
        foreach (var file in Directory.Exists(copies) ? Directory.GetFiles(copies, "*.db") : [])
        {
            if (Path.GetFileNameWithoutExtension(file).Split(' ') is [var first, var second]
                && int.TryParse(first, CultureInfo.InvariantCulture, out var number)
                && DateTime.TryParseExact(second, Stamp, CultureInfo.InvariantCulture, DateTimeStyles.None, out var at))
                found.Add((file, number, at));
        }
        return [.. found.OrderByDescending(copy => copy.Number)];
    }

    void SetAside(string file)
    {
        if (!File.Exists(file)) return;
        Directory.CreateDirectory(damaged);
        foreach (var old in Aside().OrderByDescending(aside => aside.LastWriteTimeUtc).Skip(DamagedKept - 1)) old.Delete();
        File.Move(file, Path.Combine(damaged, $"{Guid.NewGuid().ToString("N")[..DigitsDrawn]} {Path.GetFileName(file)}"));
    }

    IEnumerable<FileInfo> Aside() =>
        Directory.Exists(damaged) ? new DirectoryInfo(damaged).GetFiles().Where(aside => HashedName.Is(aside.Name, DigitsDrawn)) : [];
}
