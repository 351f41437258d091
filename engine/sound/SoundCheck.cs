namespace Engine;

/// <summary>Finds what can't be played in a content folder before a player misses it.</summary>
public sealed class SoundCheck(SoundFolder folder)
{
    /// <summary>One fault for each file that has any; of sheets in many copies the first stands for all.</summary>
    public IEnumerable<SoundTextException> Run()
    {
        SoundSettings settings;
        try
        {
            settings = SoundSettings.Read(folder.SettingsFile);
        }
        catch (SoundTextException fault)
        {
            return [fault];
        }
        return folder.Names.Select(name => folder.Find(name)!).DistinctBy(sheet => sheet.File)
            .Select(sheet => Fault(settings, sheet)).OfType<SoundTextException>();
    }

    static SoundTextException? Fault(SoundSettings settings, SheetText sheet)
    {
        try
        {
            var sounds = new Sounds();
            sounds.Use(settings);
            sounds.AddSheet(sheet);
            return null;
        }
        catch (SoundTextException fault)
        {
            return fault;
        }
    }
}
