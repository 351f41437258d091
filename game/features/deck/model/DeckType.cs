namespace Duzoru.Model.Deck;

public enum DeckType { MainDeck = 0, SubDeck = 1 }

/// <summary>The five teams; a deck has a sub deck for each.</summary>
public enum QiraTeam { TeamRowan = 1, TeamCedar = 2, TeamLinden = 3, TeamMaple = 4, TeamWillow = 5 }

/// <summary>What the server puts first when it recommends a main deck.</summary>
public enum DeckRecommendType { Strongest = 0, Fire = 1, Water = 2, Wind = 3, Attack = 4, Recovery = 5, Support = 6 }
