namespace Duzoru.Config.Login;

/// <summary>How a login bonus comes again: never, after its last day, with each period, or every year.</summary>
public enum CycleType { None = 0, Loop = 1, LimitedTime = 2, BirthDay = 4 }
