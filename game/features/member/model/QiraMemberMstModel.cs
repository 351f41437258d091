/*
 * Presents a member's master row together with her team's row, which may be missing. Values are
 * worked out from the rows at each read and not stored, among them the birthday, the team's name
 * and the teams that a combined id stands for.
 */
using System.Globalization;
using Duzoru.Data.Mst;

namespace Duzoru.Model.QiraMember;

/// <summary>A member of the group, with the row of her team.</summary>
public sealed class QiraMemberMstModel(QiraMemberMstRecord qiraMemberMstRecord, QiraTeamMstRecord? qiraTeamMstRecord = null)
{
    public int QiraMemberMstId => qiraMemberMstRecord.qiraMemberMstId;

    public string? Name => qiraMemberMstRecord.name;
    public string? RomanizationName => qiraMemberMstRecord.romanizationName;
    public string? KanaName => qiraMemberMstRecord.kanaName;
    public string? NickName => qiraMemberMstRecord.nickName;

    /// <summary>The row of the syllabary that lists file the member under.</summary>
    public string? ConsonantName => qiraMemberMstRecord.consonantName;

    public string? Constellation => qiraMemberMstRecord.constellation;
    public string? BloodType => qiraMemberMstRecord.bloodType;
    /// <summary>
    /// Parsed at each read and only in this exact form; a missing or different value throws a
    /// FormatException. "1999/03/05 00:00:00" appears in BirthdayText as 1999年3月5日, without leading
    /// zeros.
    /// </summary>
    public DateTime Birthday =>
        DateTime.ParseExact(qiraMemberMstRecord.birthday ?? "", "yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);
    public string BirthdayText => Birthday.ToString("yyyy年M月d日", CultureInfo.InvariantCulture);
    public string? Birthplace => qiraMemberMstRecord.birthplace;
    public string? Period => qiraMemberMstRecord.period;

    public string? ResourceName => qiraMemberMstRecord.resourceName;
    public string? AssetBundleName => qiraMemberMstRecord.assetBundleName;

    /// <summary>Which of a costume's body pictures the member wears it with.</summary>
    public int SkinColorType => qiraMemberMstRecord.skinColorType;

    /// <summary>The member has graduated.</summary>
    public bool IsDeleted => qiraMemberMstRecord.isDeleted;

    /// <summary>
    /// The cast accepts any number, also one that QiraTeamId doesn't define; IsIn checks for that.
    /// </summary>
    public QiraTeamId TeamId => (QiraTeamId)qiraMemberMstRecord.teamId;
    /// <summary>
    /// The mark for a junior is added even when the team's name is empty.
    /// </summary>
    public string Team => TeamName + (qiraMemberMstRecord.isJunior ? " 研究生" : "");

    /// <summary>A line for each of the member's teams.</summary>
    public string BreakTeam => TeamName.Replace(" / ", "\n", StringComparison.Ordinal);

    /// <summary>
    /// Without a team row this is "", so Team and BreakTeam don't have to deal with null.
    /// </summary>
    string TeamName => qiraTeamMstRecord?.name ?? "";

    [Spare] public bool IsTeamRowan() => IsIn(QiraTeamId.TeamRowan);
    [Spare] public bool IsTeamCedar() => IsIn(QiraTeamId.TeamCedar);
    [Spare] public bool IsTeamLinden() => IsIn(QiraTeamId.TeamLinden);
    [Spare] public bool IsTeamMaple() => IsIn(QiraTeamId.TeamMaple);
    [Spare] public bool IsTeamWillow() => IsIn(QiraTeamId.TeamWillow);

    /// <summary>
    /// An id of two digits stands for two teams, one in each digit: a defined 24 is in team 4 (24 %
    /// 10) and in team 2 (24 / 10). A single digit matches through the remainder. Undefined ids
    /// belong to none.
    /// </summary>
    bool IsIn(QiraTeamId team) => Enum.IsDefined(TeamId) && ((int)TeamId % 10 == (int)team || (int)TeamId / 10 == (int)team);
}
