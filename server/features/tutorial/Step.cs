namespace Server.Tutorial;

/// What a new player goes through, as clients number it. There is no sixth.
enum Step
{
    Terms = 0, Download = 1, WorldStory = 2, Draw = 3, DrawResult = 4, Favorite = 5, Name = 7, Gift = 8, Home = 9,
    FirstQuest = 10, SecondQuest = 11, ThirdQuest = 12, QuestsDone = 13, Mission = 14, MissionCleared = 15, Farewell = 16, Finished = 99,
}
