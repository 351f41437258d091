namespace Engine.Music;

/// <summary>Keeps the sum below full scale. It hears a block ahead, so it is already down when a peak arrives.</summary>
internal sealed class Limiter
{
    const float Ceiling = 0.89f;
    readonly Bus waiting = new();
    float gain = 1;
    float waitingGoal = 1;

    /// <summary>Takes the newest block and gives back the one before it.</summary>
    public void Render(Bus bus)
    {
        var peak = Ceiling;
        for (var i = 0; i < Pcm.Block; i++)
            peak = Math.Max(peak, Math.Max(MathF.Abs(bus.Left[i]), MathF.Abs(bus.Right[i])));
        var goal = Ceiling / peak;
        // down at once, up again within a fifth of a second
        var next = Math.Min(Math.Min(goal, waitingGoal), gain + (1 - gain) * 0.012f);
        var step = (next - gain) / Pcm.Block;
        for (var i = 0; i < Pcm.Block; i++)
        {
            gain += step;
            (bus.Left[i], waiting.Left[i]) = (waiting.Left[i] * gain, bus.Left[i]);
            (bus.Right[i], waiting.Right[i]) = (waiting.Right[i] * gain, bus.Right[i]);
        }
        gain = next;
        waitingGoal = goal;
    }
}
