namespace Server;

/// A reward that reaches the present box later, such as one for a rank that is paid on Sunday.
sealed record Delivery(Reward Reward, string Comment) : Appointment
{
    public override void Keep(Call call) => new Presents(call).Send(Reward, Comment);
}
