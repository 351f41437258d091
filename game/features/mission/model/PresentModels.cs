/*
 * Gives views a read-only face over present records, one model for what still waits and one for
 * what was received. The properties read through to the record on every call, and Reward joins
 * type, id and amount into the form that the views share. Expiry is judged against the server's
 * clock, not the device's, at the moment it's asked.
 */
using Duzoru.Data.PresentBox;
using Duzoru.Model.Common;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.Model.PresentBox;

/// <summary>Something that waits in the present box.</summary>
public sealed class PresentBoxDataModel(PresentBoxDataRecord presentBoxDataRecord)
{
    public int PresentDataId => presentBoxDataRecord.presentDataId;
    public int ObjectType => presentBoxDataRecord.objectType;
    public int ObjectId => presentBoxDataRecord.objectId;
    public int Num => presentBoxDataRecord.num;
    /// <summary>
    /// A missing comment becomes an empty string, so views needn't check for null.
    /// </summary>
    public string Comment => presentBoxDataRecord.comment ?? "";
    public DateTime CreatedTime => presentBoxDataRecord.createdTime;
    public DateTime TruncateDate => presentBoxDataRecord.truncateDate;

    public Reward Reward => new(ObjectType, ObjectId, Num);

    /// <summary>A deadline that isn't set, or stands for never, doesn't pass.</summary>
    public bool IsExpired => !DateUtil.IsEpochStart(TruncateDate) && !DateUtil.IsInfinite(TruncateDate) && TruncateDate <= ServerTime.Now;
}

/// <summary>Something that was taken out of it.</summary>
public sealed class PresentHistoryModel(PresentHistoryRecord presentHistoryRecord)
{
    public int ObjectType => presentHistoryRecord.objectType;
    public int ObjectId => presentHistoryRecord.objectId;
    public int GainNum => presentHistoryRecord.gainNum;
    public DateTime ReceivedTime => presentHistoryRecord.receivedTime;
    public string Comment => presentHistoryRecord.comment ?? "";

    /// <summary>
    /// The amount is what was gained, from gainNum.
    /// </summary>
    public Reward Reward => new(ObjectType, ObjectId, GainNum);
}
