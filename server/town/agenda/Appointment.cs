namespace Server;

/// Something that is owed to a player at a certain time, such as a fellow's answer. A feature writes a record of its own and hands it
/// to `call.Appoint`; it is saved by its type's name and its members.
abstract record Appointment
{
    /// It is about its very hour, such as a battle at nine, and isn't moved when that turns out to be still far away.
    internal virtual bool IsOfItsHour => false;

    /// Runs once, as a call of the player's and at the appointed time, however much later it really is. Things may have changed since it
    /// was made: look again. A refusal drops it without a trace, and it may appoint the next.
    public abstract void Keep(Call call);
}
