namespace Server;

/// The latest day, week or month that something has seen. Keep one beside whatever is paid or begun anew once in such a period:
/// it only moves forwards, so a clock that is set back pays nothing twice and resets nothing.
sealed class Turn
{
    public DateTime Latest { get; set; }

    /// True once for each period that is later than all before it, as in `if (paid.To(call.Calendar.Today)) …`.
    public bool To(DateTime period)
    {
        if (period <= Latest) return false;
        Latest = period;
        return true;
    }
}
