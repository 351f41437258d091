using Zephan.Http;

namespace Zephan.GameLib.Migration;

public sealed class MigrationReserveReq : NubboReqBase, ReqBase
{
    /// <summary>Of the account that is about to move.</summary>
    public string? sourceUuid { get; set; }
}

/// <summary>For game servers that want to hear of a transfer before the SDK carries it out. Ours doesn't need to.</summary>
public static class MigrationAPI
{
    public static INubboAPI ReserveMigration(
        string sourceUuid, Action onSuccess, Action<NubboResError>? onLogicalError, Action? onCancel) =>
        NubboDataAPI.Post<MigrationReserveReq, NubboEmptyRes>(NubboDataAPI.GetURL("/api/login/reserve_migration"),
            new() { sourceUuid = sourceUuid }, _ => onSuccess(), (error, _) => onLogicalError?.Invoke(error), onCancel);
}
