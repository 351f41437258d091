namespace Engine;

public sealed partial class World
{
    int outside;

    /// <summary>How many requests, jobs and files are open. While there are any, a run on a clock of its own keeps to real time.</summary>
    public int Outside => Volatile.Read(ref outside);

    /// <summary>Counts a job on other threads until it has ended, well or badly.</summary>
    public void Await(Task job)
    {
        Interlocked.Increment(ref outside);
        job.ContinueWith(_ => Interlocked.Decrement(ref outside), CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }
}
