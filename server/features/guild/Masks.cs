namespace Server.Halls;

/// Requests list what was chosen; the save and the answers hold a bit for each.
static class Masks
{
    const int Actions = 3;

    /// Slots count from 0.
    public static int OfSlots(int[]? slots, int least, int most, string reason, int code) =>
        Require.Different(slots, least, most, reason, code).Sum(slot => 1 << Require.Within(slot, 0, BattleSlot.All.Count - 1));

    public static int OfSlots(int[]? slots) => OfSlots(slots, 0, BattleSlot.All.Count, Require.Unreadable, Require.Wrong);

    /// Action types count from 1.
    public static int OfActions(int[]? actions) =>
        Require.Different(actions, 0, Actions).Sum(action => 1 << Require.Within(action, 1, Actions) - 1);

    public static int IndexInto<T>(T[]? choices, int index) => Require.Within(index, 0, choices!.Length - 1);
}
