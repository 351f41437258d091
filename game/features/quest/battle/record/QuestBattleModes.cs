/*
 * Numbers three modes; a default PartySequenceMode, 0, has no name.
 */
namespace Duzoru.Data.QuestBattle;

public enum AiMode
{
    Off = 0,
    On = 1,
}

public enum ParticipatingMode
{
    Off = 0,
    On = 1,
}

public enum PartySequenceMode
{
    Front = 1,
    Back = 2,
}
