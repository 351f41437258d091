namespace Server;

/// What a player can have done. The numbers are those of `conditionsType` in mission.csv; the remarks tell an announcement's subject.
enum Deed
{
    LoggedIn = 1,
    QuestCleared = 2, // any stage
    StoryStageCleared = 3, // the stage
    Merged = 4,
    Evolved = 5,
    LimitBroken = 6,
    Drew = 7, // the offer, once for each card
    LevelReached = 8, // the level
    GuildJoined = 9, // the guild, also one that the player founded
    GuildBattleFought = 10,
    Followed = 11, // the coach
    TransferPrepared = 12,
    Chatted = 13, // the room
    Traded = 14, // the offer
    BossBeaten = 15, // the shadow's row
    BurstJoined = 16,
    FestivalQuestCleared = 17, // the stage
    DeckSaved = 18, // the deck
    Bought = 19, // in the shop, whatever it was
    Posted = 20, // the thread
    BoxExpanded = 21,
    CardGained = 22, // the card's row; announced by the box itself
    DrewLimited = 23, // the offer, one that is made only so often
}
