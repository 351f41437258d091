/*
 * Looks up members and joins each to her team. The factory finds the team's row by teamId, both
 * for rows of the local store and for graduates that the server sends. GetCollectionMemberList
 * puts those graduates after the current members; an answer without a list leaves just the current
 * ones.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Collection;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.QiraMember;

public sealed class QiraMemberMstModelFactory : ZephanSingleton<QiraMemberMstModelFactory>
{
    readonly RowIndex<QiraTeamMstRecord> teams = new(static row => row.teamId);

    /// <summary>
    /// A missing record gives null, while a missing team still gives a model, only without a team's
    /// name.
    /// </summary>
    public QiraMemberMstModel? Create(QiraMemberMstRecord? record) => record == null ? null : new(record, teams.Find(record.teamId));

    /// <summary>
    /// Lazy: the models are made when the result is enumerated. The records must not contain null,
    /// as the ! hides it from callers.
    /// </summary>
    public IEnumerable<QiraMemberMstModel> Create(QiraMemberMstRecord[] records) => records.Select(record => Create(record)!);
}

public sealed class QiraMemberMstModelRepository()
    : MstModelRepository<QiraMemberMstModelRepository, QiraMemberMstRecord, QiraMemberMstModel>(
        static row => QiraMemberMstModelFactory.Instance.Create(row)!, static row => row.qiraMemberMstId)
{
    public const string AllConsonants = "全て";

    /// <summary>
    /// Indexed by the number of a Consonant, so the order here must follow that enum; a new row has
    /// to be added to both.
    /// </summary>
    static readonly string[] consonantNames = [AllConsonants, "あ", "か", "さ", "た", "な", "は", "ま", "や〜"];

    public List<QiraMemberMstModel> GetWithoutGraduated() => [.. GetAll().Where(static member => !member.IsDeleted)];

    /// <summary>
    /// Null for an unknown id; the detail page relies on this to give up with a message.
    /// </summary>
    public QiraMemberMstModel? GetByQiraMemberId(int qiraMemberMstId) => Find(qiraMemberMstId);

    [Spare] public QiraMemberMstModel? GetByLeastQiraMemberMstId() => GetWithoutGraduated().FirstOrDefault();

    /// <summary>
    /// For all, no names are compared. Otherwise the match is exact, so a member without a
    /// ConsonantName appears only under all.
    /// </summary>
    public List<QiraMemberMstModel> GetByConsonantName(Consonant consonantName) =>
        [.. GetAll().Where(member => consonantName == Consonant.all || member.ConsonantName == getConsonantName(consonantName))];

    public string getConsonantName(Consonant name) => consonantNames[(int)name];

    /// <summary>Passes over empty places, which hold 0; an unknown member leaves a hole.</summary>
    [Spare]
    public List<QiraMemberMstModel?> GetByQiraMemberIdList(int[] favoriteQiraMemberList) =>
        Find(favoriteQiraMemberList.Where(static id => id != 0));

    /// <summary>Everybody whom the library shows: the members, then the graduates that the server names.</summary>
    public IEnumerator GetCollectionMemberList(
        Action<IEnumerable<QiraMemberMstModel>> callback, Errors? onError) =>
        CollectionApi.GetGraduatedMemberList(
            answer => callback([.. GetWithoutGraduated(), .. QiraMemberMstModelFactory.Instance.Create(answer?.qiraMemberMstList ?? [])]),
                onError);

    [Spare] public void DebugDeleteQiraMemberMstRecord() => Rdb.Instance.DeleteAll<QiraMemberMstRecord>();
}
