using Duzoru.Config.QuestBattle;

namespace Server.QuestBattle;

/// An attribute and a team: 1 to 5 are the teams with fire, then come water and wind.
readonly record struct Symbol(int Id)
{
    const int Teams = 5;

    public int Attribute => (Id - 1) / Teams + 1;
    public int Team => (Id - 1) % Teams + 1;

    /// Null for a card without an attribute.
    public static Symbol? Of(int attribute, int team) => attribute == 0 ? null : new((attribute - 1) * Teams + team);
}

sealed record Voice(int SingerId, Symbol Symbol);

/// A team burst from its first symbol until the stage is free again. It goes by the clock, also while the player is away.
sealed class Burst
{
    public DateTime Began { get; set; }
    public List<Voice> Voices { get; set; } = [];

    /// When its main attack came; null while coaches may join.
    public DateTime? Sung { get; set; }
    public List<TeamBurstEffectType> Effects { get; set; } = [];
}

sealed record TeamBurstMstRecord(int TeamBurstMstId, int Attribute, int Level, string Name);
