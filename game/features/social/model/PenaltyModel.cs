using System.Collections;
using Duzoru.Data.Penalty;
using Duzoru.Net.Http.Penalty;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http;

namespace Duzoru.Model.Penalty;

/// <summary>Whether the player may talk to others.</summary>
public sealed class PenaltyModel(PenaltyUserDataRecord? penaltyUserDataRecord)
{
    public bool IsPenaltyTime => penaltyUserDataRecord?.isPenaltyTime == true;
    public DateTime EndPenaltyTime => penaltyUserDataRecord?.endPenaltyTime ?? default;
}

/// <summary>The state as of the last login.</summary>
public sealed class PenaltyModelRepository : ZephanSingleton<PenaltyModelRepository>
{
    public PenaltyModel GetOwn() => new(Stored);

    public IEnumerator GetPenaltyUserDataFromCacheOrDownload(Action<PenaltyModel> callback, Action<IEnumerable<NubboResError>>? onError)
    {
        var known = Stored != null;
        if (!known) yield return PenaltyApi.GetPenaltyUserData(_ => known = true, onError);
        if (known) callback(GetOwn());
    }

    static PenaltyUserDataRecord? Stored => Rdb.Instance.GetDataSync<PenaltyUserDataRecord>().FirstOrDefault();
}
