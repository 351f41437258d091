namespace Duzoru.Config;

/// <summary>What the two conversation players have in common with the stories that they play.</summary>
public static class ConversationConfig
{
    /// <summary>Seconds for a letter.</summary>
    public const float StoryMessageUpdateSpeed = 0.04f;

    public const string NaviCharacterName = "ピコさん";

    /// <summary>The member who shows newcomers around.</summary>
    public const string NaviMemberName = "霧原しずく";

    public const int NaviMemberMstId = 19;

    public enum LocationType { Left = 0, Right = 1 }

    public enum CharacterType
    {
        Navi = 0,
        QiraMember = 1,

        /// <summary>Whoever is the player's favourite.</summary>
        FavoriteMember = 2,
    }

    public enum EmotionType
    {
        Default = 1, Glad = 2, Angry = 3, Sad = 4, Surprised = 5, Puzzled = 6, CreepOut = 7,
        Smug = 8, Shy = 9, Laugh = 10, Default2 = 11, Slap = 12, Punch = 13,
    }

    /// <summary>What the guide shows with a line: nothing, things of the screen itself, or a copy of one.</summary>
    public enum ObjectViewStatus { None = 0, WindowObject = 1, Image = 2 }
}
