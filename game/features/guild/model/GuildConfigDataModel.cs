/*
 * Joins the player's wishes about guilds and the flag of a waiting invitation in one read-only
 * model. The two lie in separate Kvs entries, and the repository gives a model only when both are
 * there. The factory builds the same model from values that the caller already holds.
 */
using Duzoru.Data.Guild;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>What the player wishes of guilds, and whether an invitation waits for her.</summary>
public sealed class GuildConfigDataModel(GuildUserConfigValue myGuildUserConfigData, bool isInvitationRequest)
{
    /// <summary>
    /// Taken when the model is made; an invitation stored later shows only in a new model.
    /// </summary>
    public bool IsInvitationRequest => isInvitationRequest;
    public int RearguardGvgTimeType => myGuildUserConfigData.rearguardGvgTimeType;
    public int MyInvitationGvgJoinType => myGuildUserConfigData.invitationGvgJoinType;
    public int MyInvitationGuildRankType => myGuildUserConfigData.invitationGuildRankType;
    public int MyInvitationActionType => myGuildUserConfigData.invitationActionType;
    public bool IsInvitationSearch => myGuildUserConfigData.isInvitationSearch;
}

public sealed class GuildConfigDataModelFactory : ZephanSingleton<GuildConfigDataModelFactory>
{
    public GuildConfigDataModel Create(GuildUserConfigValue myGuildUserConfigData, bool isInvitationRequest) =>
        new(myGuildUserConfigData, isInvitationRequest);
}

/// <summary>
/// With wishes stored but no GuildOwnDataValue the answer is null, not a model whose invitation
/// flag is false.
/// </summary>
public sealed class GuildConfigDataModelRepository : ZephanSingleton<GuildConfigDataModelRepository>
{
    /// <returns>Nothing until a screen of the guilds has fetched one.</returns>
    public GuildConfigDataModel? GetGuildUserConfigDataModelFromKvs() =>
        (Kvs.Instance.GetDataSync<GuildUserConfigValue>(), Kvs.Instance.GetDataSync<GuildOwnDataValue>()) is ({ } wishes, { } own)
            ? new(wishes, own.isInvitationRequest)
            : null;
}
