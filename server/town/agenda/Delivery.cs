namespace Server;

/// A reward that reaches the present box later, such as one for a rank that is paid on Sunday. It is noted: should the rank be counted
/// again, it brings only the rest.
sealed record Delivery(Reward Reward, string Comment) : Appointment
{
    internal override bool IsOfItsHour => true;

    public override void Keep(Call call)
    {
        new Presents(call).Send(Reward, Comment);
        call.Player.Get<Winnings>().Note(Comment, call.Calendar.Monday, Reward);
    }
}
