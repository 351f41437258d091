/*
 * Gives the player's standing in one award, worked out from its OrvendTopRecord at each read. The
 * record supplies points, rank and times; the step to come, the rate and the badge are derived
 * here. The award's name and year come from OrvendMstModelRepository by id.
 */
using Duzoru.Config.OrvendAward;
using Duzoru.Data.OrvendAward;
using LumoCommon.Core.Local;
using LumoCommon.Util;

namespace Duzoru.Model.OrvendAward;

/// <summary>Where the player stands in one award.</summary>
public sealed class OrvendTopModel(OrvendTopRecord record)
{
    const int NewForDays = 3;

    public int OrvendMstId => record.orvendMstId;
    public int OrvendQiraMemberMstId => record.orvendQiraMemberMstId;
    public int QiraMemberMstId => record.qiraMemberMstId;
    public DateTime StartTime => record.startTime;
    public DateTime EndTime => record.endTime;
    public bool IsFinish => record.isFinish;

    /// <summary>The member's thanks for a final gold; empty otherwise.</summary>
    public string? Url => record.url;

    [Spare] public string? BronzePoint => record.bronzePoint;
    [Spare] public string? SilverPoint => record.silverPoint;
    [Spare] public string? GoldPoint => record.goldPoint;
    [Spare] public string? MemberPoint => record.memberPoint;
    public string? UserPoint => record.userPoint;

    public OrvendType OrvendType => (OrvendType)record.orvendType;
    /// <summary>
    /// Adding 1 needs the steps of OrvendType to be consecutive numbers. Gold answers with itself,
    /// so the result doesn't run past it.
    /// </summary>
    public OrvendType NextOrvendType => OrvendType == OrvendType.Gold ? OrvendType.Gold : OrvendType + 1;

    /// <summary>The points within the present step, and its length.</summary>
    public int ViewPoint => record.viewPoint;
    public int MaxPoint => record.maxPoint;
    /// <summary>
    /// The cast comes before the division to keep the fraction: 30 of 120 gives 0.25, not 0. A step
    /// without length gives 0 instead of a division by zero.
    /// </summary>
    public float ViewPointRate => MaxPoint > 0 ? (float)ViewPoint / MaxPoint : 0;

    public int Rank => record.rank;
    public int JoinNum => record.joinNum;
    public DateTime AggregateTime => record.aggregateTime;
    /// <summary>
    /// Rank 0 means that there is no rank, so this and IsJoined are exact opposites.
    /// </summary>
    public bool IsCalculating => Rank == 0;
    public bool IsJoined => Rank != 0;

    public DateTime NewBadgeStartTime => record.newBadgeStartTime;
    /// <summary>
    /// Days drops the fraction: 2 days and 23 hours after the start gives 2 and still counts, 3
    /// full days don't.
    /// </summary>
    public bool IsNewBadge => (DeviceClock.Now - NewBadgeStartTime).Days is >= 0 and < NewForDays;

    public OrvendMstModel Award => OrvendMstModelRepository.Instance.GetByOrvendMstId(OrvendMstId);
}

public sealed class OrvendTopModelFactory() : ModelFactory<OrvendTopModelFactory, OrvendTopRecord, OrvendTopModel>(static row => new(row));
