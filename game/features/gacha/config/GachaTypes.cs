namespace Duzoru.Config.Gacha;

public enum GachaType { None = 0, Rare = 1, Ticket = 2, NewUser = 3, Birthday = 4 }

/// <summary>How the top page lays out a series.</summary>
public enum ViewType { None = 0, Normal = 1, Birthday = 2, MultiSimpleView = 3, SimpleView = 4 }

/// <summary>How much a draw lets the player hope.</summary>
public enum GachaAnimType { None = 0, Low = 1, Normal = 2, High = 3 }
