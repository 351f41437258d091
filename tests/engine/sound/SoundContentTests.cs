/*
 * Checks the game's real sound sheets: that they can be read, that names lead to cues, and that
 * the cues can be heard. All tests look sheets up in one shared SoundFolder. The test for silence
 * loads the real settings and a sheet into fresh Sounds, then renders each cue on its own until
 * IsHeard finds something loud enough.
 */
using Engine;
using Engine.Music;

namespace Tests;

public class SoundContentTests
{
    static readonly SoundFolder folder = new(Path.Combine(Studio.Root, "content/sounds"));

    [Fact]
    public void Every_sheet_can_be_read() => Assert.Empty(new SoundCheck(folder).Run().Select(fault => fault.Message));

    /// <summary>
    /// An empty complaint stands for a name that is accepted: without an exception the message is
    /// null and becomes "".
    /// </summary>
    [Theory]
    [InlineData("login/se_common se_common_004", "")]
    [InlineData("login/se_common se_comon_004", "login/se_common has no cue \"se_comon_004\". Did you mean \"se_common_004\"?")]
    [InlineData("login/se_commn se_common_004", "There is no sound sheet \"login/se_commn\". Did you mean \"login/se_common\"?")]
    public void Content_names_sounds_that_are_there(string text, string complaint) =>
        Assert.Equal(complaint, Record.Exception(() => new CueNames(folder).Read(text))?.Message ?? "");

    /// <summary>The numbers that screens ask for. A name that is missing or silent here is a screen without its sound.</summary>
    [Theory]
    [InlineData("login/bgm_buildin", "bgm_buildin", "2")]
    [InlineData("login/bgm_common", "bgm_common", "1 4-6 8 10")]
    [InlineData("login/bgm_common_20171127", "bgm_common", "11")]
    [InlineData("login/bgm_gacha", "bgm_gacha", "1-3")]
    [InlineData("login/bgm_gvg", "bgm_gvg", "1-3")]
    [InlineData("login/bgm_quest", "bgm_quest", "1-13")]
    [InlineData("login/se_buildin", "se_buildin", "1-3")]
    [InlineData("login/se_common", "se_common", "1-12 14 18-23 26 28-42 44-53")]
    [InlineData("login/se_common_20171127", "se_common", "54-67")]
    [InlineData("login/se_gacha", "se_gacha", "1-16")]
    [InlineData("login/se_gvg_common", "se_gvg_common", "1 3 7-14 16-23 28-35")]
    [InlineData("login/se_gvg_common", "se_quest_common", "36-38")]
    [InlineData("login/se_quest_common", "se_quest_common", "1 3-9 23 24 26-29 33-35 39-47 55 58-60 63-85")]
    [InlineData("login/voice_buildin", "voice_buildin", "1 2")]
    [InlineData("login/voice_battle_all", "voice_battle_all", "1-3")]
    [InlineData("login/voice_battle_007", "voice_battle_007", "3 15 16 19 20 23 33 68 91 92")]
    [InlineData("login/voice_common_007", "voice_common_007",
        "3-6 12 15 17 19 20 23 28 30 33 34 41 61 63 66-68 93-95 97-102 104-111 113 115-118")]
    [InlineData("card/card_000123", "card_000123", "1")]
    public void No_screen_is_silent(string sheetName, string cuePrefix, string numbers)
    {
        var sounds = new Sounds();
        sounds.Use(SoundSettings.Read(folder.SettingsFile));
        var sheet = sounds.AddSheet(folder.Find(sheetName)!);
        // "1 4-6" becomes [1] and [4, 6]. A single number is both first and last of its range, so
        // the loop below runs once for it.
        foreach (var range in numbers.Split(' ').Select(range => range.Split('-').Select(int.Parse).ToArray()))
            for (var number = range[0]; number <= range[^1]; number++)
            {
                // Numbers are padded to three digits: 7 with the prefix se_common gives
                // se_common_007.
                var name = $"{cuePrefix}_{number:000}";
                Assert.True(sheet.Find(name) is { } cue && IsHeard(cue.Play(0, 1)), $"{name} is missing or silent");
            }
    }

    /// <summary>
    /// Renders block by block and stops at the first value above 0.02 on either side of the dry
    /// bus. A cue that ends, or stays below that for 400 blocks, counts as silent.
    /// </summary>
    static bool IsHeard(Playing playing)
    {
        var (dry, room) = (new Bus(), new Bus());
        for (var block = 0; block < 400 && playing.Render(dry, room); block++)
            if (dry.Left.Concat(dry.Right).Any(value => Math.Abs(value) > 0.02f)) return true;
        return false;
    }

    /// <summary>Sheets come from a server: a name that leads out of the folder or past the last copy is no sheet.</summary>
    [Theory]
    [InlineData("login/voice_common_999")]
    [InlineData("login/voice_common")]
    [InlineData("login/se_nothing")]
    public void A_name_without_a_file_is_no_sheet(string name) => Assert.Null(folder.Find(name));
}
