namespace Server;

/// Said by a function that lets a member in, with what it adds to the news of it: for the member, and for those already there.
public sealed record Welcome(object? ForCaller = null, object? ForOthers = null);
