namespace Duzoru.Config;

public static class UserConfig
{
    /// <summary>How far a player has come, as their own row tells it.</summary>
    public enum GameStatus { BeforeTutorial = 0, Tutorial = 1, TutorialFinish = 10 }
}
