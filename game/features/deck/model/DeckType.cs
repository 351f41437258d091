namespace Duzoru.Model.Deck;

public enum DeckType { MainDeck = 0, SubDeck = 1 }
