namespace Server.Tutorial;

/// How far a player has come, and what they got on the way.
sealed class Progress
{
    public Step Step { get; set; }

    /// The version of the terms of use that they agreed to last.
    public int AgreedTerms { get; set; }

    /// The card that their favourite has given them; 0 until then.
    public int Gift { get; set; }
}
