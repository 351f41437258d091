using Microsoft.AspNetCore.Http;

namespace Server;

/// Lets requests wait on the game's clock. A game that plays in lockstep is told, so that it goes on with its frames meanwhile.
static class Delays
{
    public static async Task Hold(this LocalServer server, HttpContext http, TimeSpan time)
    {
        if (time == TimeSpan.Zero) return;
        var request = server.Outside.Claim(http.Request.Path.Value!);
        var over = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // as work of its own, so that requests that are due together go on one after the other
        using var timer = server.Options.Clock.CreateTimer(_ => server.Outside.Run("a delay", GoOn), null, time, Timeout.InfiniteTimeSpan);
        request?.Rest();
        await over.Task.WaitAsync(http.RequestAborted);

        void GoOn()
        {
            request?.Resume();
            over.TrySetResult();
        }
    }

    /// Until the client gives up.
    public static Task KeepSilent(this LocalServer server, HttpContext http) => server.Hold(http, Timeout.InfiniteTimeSpan);
}
