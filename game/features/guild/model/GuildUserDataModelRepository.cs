/*
 * Serves guild members as models built from stored rows, each joined with its role by WithRole.
 * GetByGuildDataId asks the server first; the other look-ups read only what is stored.
 */
using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Guild;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Guild;

/// <summary>The members of the guild whose list was fetched last.</summary>
public sealed class GuildUserDataModelRepository()
    : ModelRepository<GuildUserDataModelRepository, GuildUserDataUnionRecord, GuildUserDataModel>(WithRole)
{
    /// <summary>
    /// The callback gets the stored rows and not the answer itself, so they have to be stored by
    /// the time it runs.
    /// </summary>
    public IEnumerator GetByGuildDataId(int guildDataId, Action<List<GuildUserDataModel>> callback,
        Errors? onError) =>
        FeatureApi.Await<GuildMemberListRes>(done => GuildApi.GuildMemberList(guildDataId, done, onError), _ => callback(GetAll()));

    public List<GuildUserDataModel> GetGuildUserDataModelListFromRdb() => GetAll();
    public GuildUserDataModel? GetByUserId(int userId) => GetAll().Find(member => member.UserId == userId);
    public int GetRoleNum(int roleMstId) => GetAll().Count(member => member.GuildRoleMstId == roleMstId);

    /// <summary>
    /// A member whose role has no row gets a null role record.
    /// </summary>
    static GuildUserDataModel WithRole(GuildUserDataUnionRecord member) =>
        new(member, GuildRoleMstModelRepository.Instance.GetByGuildRoleMstId(member.guildRoleMstId).guildRoleMstRecord);
}
