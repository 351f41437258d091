/*
 * Plays the veteran's home in a window, hides it after 15 seconds of game time and leaves the
 * measuring to Watch, which compares processor time and picture count before and after ten seconds
 * and then closes the window.
 */
using System.Diagnostics;
using App;
using Engine;

namespace Bench;

/// <summary>What the game costs at home once its window is put away.</summary>
static class HiddenBench
{
    const int SecondsAtHome = 15, SecondsToCalm = 3, SecondsHidden = 10;

    public static Task<int> Run() => WindowRun.Play(Options.Read(["--player", "veteran", "--show", "MyPage"]), static (world, window) =>
    {
        var isHidden = false;
        window.AroundFrame = frame =>
        {
            frame();
            // The flag keeps later frames from hiding the window and starting a second watch.
            if (isHidden || world.Now < SecondsAtHome) return;
            isHidden = true;
            window.Hide();
            _ = Watch(window);
        };
    });

    // on another thread: the game's own stands still
    static async Task Watch(GameWindow window)
    {
        await Task.Delay(TimeSpan.FromSeconds(SecondsToCalm));
        using var process = Process.GetCurrentProcess();
        var (worked, pictures) = (process.TotalProcessorTime, window.Pictures);
        await Task.Delay(TimeSpan.FromSeconds(SecondsHidden));
        // Process remembers the values it has read; without this the difference would be 0. A
        // difference of 0.2 s over 10 s is 2 %.
        process.Refresh();
        var percent = (process.TotalProcessorTime - worked).TotalSeconds / SecondsHidden * 100;
        Console.WriteLine(FormattableString.Invariant(
            $"hidden for {SecondsHidden} s: {window.Pictures - pictures} pictures drawn (goal 0), {percent:F1} % of a core (goal 2)"));
        window.Close();
    }
}
