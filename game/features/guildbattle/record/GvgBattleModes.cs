/*
 * Names the numbers that the battle's data holds as plain ints, such as siegeMode and
 * partySequence, so the values can't be renumbered freely.
 */
namespace Duzoru.Data.GvgBattle;

public enum GvgBattleSiegeMode
{
    Field = 1,
    Siege = 2,
    Recovery = 3,
    TransitionOffensive = 4,
    TransitionDefensive = 5,
    TransitionNormal = 6,
}

public enum ArtActionFlag
{
    Prepare = 1,
    Execute = 2,
}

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

public enum PartySequenceType
{
    Front = 1,
    Back = 2,
}
