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
        // SQLite would play the journal of a crash into whatever bears the save's name now, also into a backup. What is whole needs none
        if (File.Exists(Journal) && LookAt(path) != null) File.Delete(Journal);
        var save = SaveFile.Open(path, options.Flushes);
        if (save == null)
        {
            SetAside(path);
            SetAside(Journal);
            SaveFile.Write(path, NewestGoodCopy() ?? OldSaves.Read(options.Data, options.Log), options.Flushes);
            OldSaves.PutAway(options.Data);
            save = SaveFile.Open(path, options.Flushes) ?? throw new IOException($"{path} doesn't keep what is written to it");
        }
        TakeBackInto(save);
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
            if (all.Count == 0 || LookAt(all[0].Path)?.Seal != save.Seal) WriteCopy(save, $"{all.FirstOrDefault().Number + 1:D6}");
            copiedSeal = save.Seal;
            all = Copies();
            foreach (var old in all.Skip(NewestKept).Except(all.DistinctBy(copy => copy.At.Date).Take(DaysKept))) File.Delete(old.Path);
        });
    }

    /// A name without a number is for good: such a copy is neither thrown away nor taken in a damaged save's place.
    public void WriteCopy(SaveFile save, string name) => SaveFile.Write(
        Path.Combine(copies, $"{name} {Now.ToString(Stamp, CultureInfo.InvariantCulture)}.db"), save.Parts, options.Flushes);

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
            var good = SaveFile.Look(copy.Path);
            if (good == null) SetAside(copy.Path);
            else
            {
                RestoredFrom = copy.At;
                return good.Parts;
            }
        }
        return null;
    }

    /// Older builds took a save for damaged that had been sealed under another system language. Whoever hasn't begun anew since goes on
    /// from the newest such save, and all of them become copies for good.
    void TakeBackInto(SaveFile save)
    {
        foreach (var file in Aside().OrderByDescending(aside => aside.LastWriteTimeUtc).ToList())
        {
            if (LookAt(file.FullName) is not { } whole) continue;
            if (!save.Parts.Keys.Any(key => key.Owner > World.Nobody)) save.Commit(save.ChangesInto(whole));
            file.MoveTo(Path.Combine(Directory.CreateDirectory(copies).FullName, $"language {file.Name}"));
        }
    }

    /// Null also for a locked file, which mustn't keep the game from starting or the next copy from being made.
    static SaveFile? LookAt(string copy)
    {
        try
        {
            return SaveFile.Look(copy);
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
