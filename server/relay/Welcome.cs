namespace Server;

/// What a function that lets a member in may add to the news of it: for the member, and for those already there.
public sealed record Welcome(object? ForCaller, object? ForOthers);
