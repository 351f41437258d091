/*
 * Splits a text into sheet and cue and checks both against the sound folder, collecting a sheet's
 * cue names on first use; whatever doesn't fit ends in a FormatException.
 */
using Engine.Music;

namespace Engine;

/// <summary>Reads how content files name a sound, "login/se_common se_common_004", and makes sure that it is there.</summary>
public sealed class CueNames(SoundFolder folder)
{
    readonly Dictionary<string, HashSet<string>> sheets = [];

    public (string Sheet, string Cue) Read(string text)
    {
        if (text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var sheet, var cue])
            throw new FormatException($"\"{text}\" is no sound: write its sheet and its cue, such as \"login/se_common se_common_004\".");
        // An unknown sheet throws before anything is stored, so the next read looks for it again.
        if (!sheets.TryGetValue(sheet, out var cues)) sheets[sheet] = cues = Cues(sheet);
        return cues.Contains(cue) ? (sheet, cue) : throw new FormatException($"{sheet} has no cue \"{cue}\".{NearMiss.Hint(cue, cues)}");
    }

    HashSet<string> Cues(string name)
    {
        var sheet = folder.Find(name)
            ?? throw new FormatException($"There is no sound sheet \"{name}\".{NearMiss.Hint(name, folder.Names)}");
        // The line break keeps the text's last line from running into the music's first.
        return [.. SoundLine.Split(sheet.File, $"{sheet.Text}\n{sheet.Music}")
            .Where(static line => line.Word is "cue" or "recording").Select(static line => line.Words[0])];
    }
}
