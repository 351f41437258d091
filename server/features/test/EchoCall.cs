namespace Server.Test;

/// Says back what it hears: for trying the road to the server before any player exists.
static class EchoCall
{
    sealed record Echo(string? Text, int Number);

    [Answers("/api/test/echo", Open = true)]
    static object Answer(Call call, Echo? asked) => new { text = asked?.Text, number = asked?.Number ?? 0, time = call.Now };
}
