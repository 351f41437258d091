using App.Steps;
using Engine;

namespace Bench;

/// <summary>Weighs the process wherever a file of steps says <c>advance 0  # weigh: WHEN</c>.</summary>
sealed class Scales
{
    const string Mark = "advance 0  # weigh: ";

    readonly List<long> resident = [];
    StepsPlayer? steps;
    Step? weighed;

    /// <summary>The last weight, as a multiple of the first.</summary>
    public double Growth => (double)resident[^1] / resident[0];

    public static string Step(string when) => Mark + when;

    public void Watch(World world, GameWindow window) => window.AroundFrame = frame =>
    {
        frame();
        Look(world);
    };

    /// <summary>To be called with each frame.</summary>
    public void Look(World world)
    {
        var step = (steps ??= world.Find<StepsPlayer>())?.Current;
        if (step == weighed || step?.Text.StartsWith(Mark, StringComparison.Ordinal) != true) return;
        weighed = step;
        // what is only waiting to be collected is no leak
        var managed = GC.GetTotalMemory(forceFullCollection: true);
        resident.Add(Environment.WorkingSet);
        Console.WriteLine($"{step.Text[Mark.Length..]}: {resident[^1] >> 20} MB resident, {managed >> 20} MB managed");
    }
}
