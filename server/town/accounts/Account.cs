namespace Server;

/// The players that `./play --player` begins with.
public enum AccountKind { Newcomer, Regular, Veteran, Leader, Penalised }

/// Who is being prepared. Each feature adds its own share, in a function marked with `Prepares`.
/// <param name="FirstVisits">The coach has seen no explanation yet, nor anything else that is shown once.</param>
sealed record Account(AccountKind Kind, bool FirstVisits, DateTime Now)
{
    /// Also the penalised one, who is the same coach otherwise.
    public bool IsRegular => Kind is AccountKind.Regular or AccountKind.Penalised;
    public bool IsVeteran => Kind == AccountKind.Veteran;
    public bool IsLeader => Kind == AccountKind.Leader;
    public bool IsPenalised => Kind == AccountKind.Penalised;

    /// When the coach finished the tutorial.
    public DateTime Began => Now.AddDays(-Pick(regular: 14, veteran: 760, leader: 150));

    public T Pick<T>(T regular, T veteran, T leader) => IsVeteran ? veteran : IsLeader ? leader : regular;
}
