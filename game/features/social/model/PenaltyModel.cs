using System.Collections;
using Duzoru.Data.Penalty;
using Duzoru.Net.Http.Penalty;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Penalty;

/// <summary>Whether the player may talk to others.</summary>
public sealed class PenaltyModel(PenaltyUserDataRecord penaltyUserDataRecord)
{
    public bool IsPenaltyTime => penaltyUserDataRecord.isPenaltyTime;
    [Spare] public DateTime EndPenaltyTime => penaltyUserDataRecord.endPenaltyTime;
}

public sealed class PenaltyModelFactory : ZephanSingleton<PenaltyModelFactory>
{
    public PenaltyModel? Instantiate(PenaltyUserDataRecord? record) => record == null ? null : new(record);
}

/// <summary>The state as of the last login. The server alone says when a penalty is over.</summary>
public sealed class PenaltyModelRepository : ZephanSingleton<PenaltyModelRepository>
{
    static PenaltyModel? Stored =>
        PenaltyModelFactory.Instance.Instantiate(Rdb.Instance.GetDataSync<PenaltyUserDataRecord>().FirstOrDefault());

    /// <summary>Until the server has told, there is no penalty.</summary>
    public PenaltyModel GetOwn() => Stored ?? new(new());

    public static IEnumerator AsyncGetPenaltyData(Action<PenaltyModel> callback, Errors? onError)
    {
        var isKnown = Stored != null;
        yield return isKnown ? null : PenaltyApi.GetPenaltyUserData(_ => isKnown = true, onError);
        if (isKnown) callback(Instance.GetOwn());
    }

    public Routine GetPenaltyUserDataFromCacheOrDownload(Action<PenaltyModel> callback, Errors? onError) =>
        ZephanCoroutine.Process(AsyncGetPenaltyData(callback, onError));
}
