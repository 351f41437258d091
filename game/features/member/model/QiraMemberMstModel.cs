using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QiraMember;

/// <summary>A member of the group.</summary>
public partial class QiraMemberMstModel(QiraMemberMstRecord qiraMemberMstRecord)
{
    public int QiraMemberMstId => qiraMemberMstRecord.qiraMemberMstId;
    public string? Name => qiraMemberMstRecord.name;
    public string? NickName => qiraMemberMstRecord.nickName;
    public string? ResourceName => qiraMemberMstRecord.resourceName;
    public string? AssetBundleName => qiraMemberMstRecord.assetBundleName;

    /// <summary>Which of a costume's body pictures she wears it with.</summary>
    public int SkinColorType => qiraMemberMstRecord.skinColorType;

    /// <summary>She has graduated.</summary>
    public bool IsDeleted => qiraMemberMstRecord.isDeleted;
}

public partial class QiraMemberMstModelRepository()
    : ModelRepository<QiraMemberMstModelRepository, QiraMemberMstRecord, QiraMemberMstModel>(row => new(row))
{
    public List<QiraMemberMstModel> GetWithoutGraduated() => [.. GetAll().Where(member => !member.IsDeleted)];

    public QiraMemberMstModel? GetByQiraMemberId(int qiraMemberMstId) => GetAll().Find(member => member.QiraMemberMstId == qiraMemberMstId);
}
