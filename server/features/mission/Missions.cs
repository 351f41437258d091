using Duzoru.Data.Mission;
using Duzoru.Data.Mst;

namespace Server.Mission;

/// The caller's missions. A chain has one row, which names the step that is due; its count goes on from step to step.
sealed class Missions(Call call)
{
    readonly MissionBook book = call.Player.Get<MissionBook>();
    readonly Calendar calendar = call.Calendar;

    public MissionChains Chains { get; } = MissionChains.Of(call.Master);

    /// Of the chains that the player has begun and can see.
    public IEnumerable<MissionDataRecord> Rows => Shown.Where(chain => ProgressOf(chain) is not { Count: 0, Paid: 0 }).Select(RowOf);

    /// For the badge on the home screen.
    public bool HasRewardWaiting => Shown.Any(chain => Collectable(chain) != null);

    IEnumerable<MissionChain> Shown => Chains.ById.Values.Where(chain => Due(chain) is { activeView: not 0 } step && Runs(step));

    /// The step that is running, due, cleared and unpaid.
    public MissionMstRecord? Collectable(MissionChain chain)
    {
        var (progress, step) = (ProgressOf(chain), Due(chain));
        return progress.Paid < chain.Steps.Count && Runs(step) && progress.Count >= step.conditionsCount ? step : null;
    }

    /// Sends its reward to the present box, if it can be collected.
    public bool Collect(MissionMstRecord step)
    {
        var chain = Chains.ById[step.missionUniqueId];
        if (Collectable(chain)?.missionMstId != step.missionMstId) return false;
        new Presents(call).Send(new(step.objectType, step.objectId, step.num), step.title ?? "");
        Change(chain, now => now with { Paid = now.Paid + 1 });
        return true;
    }

    public void Change(MissionChain chain, Func<ChainProgress, ChainProgress> change) =>
        book.Chains[chain.Id] = change(ProgressOf(chain)) with { Updated = calendar.Now };

    public MissionDataRecord RowOf(MissionChain chain)
    {
        var progress = ProgressOf(chain);
        return new()
        {
            missionDataId = chain.Id,
            missionUniqueId = chain.Id,
            missionMstId = Due(chain).missionMstId,
            userId = call.UserId,
            count = progress.Count,
            status = progress.Paid < chain.Steps.Count ? 0 : 1,
            resetTime = progress.Period,
            createdTime = progress.Created,
            updatedTime = progress.Updated,
        };
    }

    /// Each day or week has its own, also if the clock goes back to one: it pays nothing twice.
    ChainProgress ProgressOf(MissionChain chain)
    {
        var period = chain.PeriodAt(calendar);
        var kept = book.Chains.GetValueOrDefault(chain.Id);
        var progress = kept?.Period == period ? kept : new(0, 0, period, calendar.Now, calendar.Now);
        if (kept?.Former?.Period == period) progress = kept.Former;
        if (kept != null && progress != kept) progress = progress with { Former = kept with { Former = null } };
        return book.Reached.TryGetValue(chain.Kind, out var mark) ? progress with { Count = mark } : progress;
    }

    /// The last one, once all are collected.
    MissionMstRecord Due(MissionChain chain) => chain.Steps[Math.Min(ProgressOf(chain).Paid, chain.Steps.Count - 1)];

    bool Runs(MissionMstRecord step) => calendar.Runs(step.startTime, step.endTime);
}
