namespace Engine;

/// <summary>After a scene has gone, frees the pictures that the next one doesn't show. Each round keeps fewer of them.</summary>
sealed class Tidying(DrawList list)
{
    static readonly (double Seconds, long SpareBytes)[] rounds =
    [
        // the next scene has shown what it needs; a player who only looks in finds the last one's pictures ready
        (2, 12 << 20),
        // the player has come to stay
        (7, 0),
    ];

    (long Frame, double Time) sceneLeft;
    int round = rounds.Length;

    public void Begin(double now) => (sceneLeft, round) = ((list.Sheets.Frame + 1, now), 0);

    public void Step(double now)
    {
        if (round == rounds.Length || now < sceneLeft.Time + rounds[round].Seconds || list.Sheets.Frame < sceneLeft.Frame) return;
        list.DropForeseen(sceneLeft.Frame);
        list.Sheets.ReleaseUnseenSince(sceneLeft.Frame, rounds[round++].SpareBytes);
        LargeMemory.ReturnGaps();
    }
}
