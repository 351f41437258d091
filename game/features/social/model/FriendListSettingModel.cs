/*
 * Stores the sort choice for each list of friends in the local database. The repository writes the
 * enums as integers and the model casts them back, so the numbers of their members must stay as
 * they are once records exist.
 */
using Duzoru.Config.Friend;
using Duzoru.Data.RelationShip;
using LumoCommon.Core.Local;

namespace Duzoru.Model.RelationShip;

/// <summary>How the player likes one of the lists of friends sorted.</summary>
public sealed class FriendListSettingModel(FriendListSettingRecord record)
{
    public FriendListSettingType FriendListSettingType => (FriendListSettingType)record.friendListSettingType;
    public FriendSortingType SortingType => (FriendSortingType)record.sortingType;
    public FriendOrderType SortingOrderType => (FriendOrderType)record.sortingOrderType;
}

public sealed class FriendListSettingModelFactory()
    : ModelFactory<FriendListSettingModelFactory, FriendListSettingRecord, FriendListSettingModel>(static row => new(row));

public sealed class FriendListSettingModelRepository()
    : ModelRepository<FriendListSettingModelRepository, FriendListSettingRecord, FriendListSettingModel>(static row => new(row))
{
    /// <summary>
    /// Null when nothing is stored for the type. Find takes the first match, so the result is clear
    /// only with one record per type.
    /// </summary>
    public FriendListSettingModel? GetOne(FriendListSettingType type) => GetAll().Find(setting => setting.FriendListSettingType == type);

    /// <summary>A list that was never sorted begins with those who were here last.</summary>
    public FriendListSettingModel GetByFriendListSettingType(FriendListSettingType type)
    {
        // A read can write: the default is inserted and then read back, so the insert has to be
        // visible to GetAll as soon as it returns.
        if (GetOne(type) == null) SetInitData(type);
        return GetOne(type)!;
    }

    public void SetInitData(FriendListSettingType type) =>
        SetFriendListSetting(type, FriendSortingType.LoginTime, FriendOrderType.Descending);

    /// <summary>
    /// A later choice takes the same path as the first default, with no separate update step. The
    /// record carries no other key than the list type.
    /// </summary>
    public void SetFriendListSetting(FriendListSettingType type, FriendSortingType sortingType, FriendOrderType sortingOrderType) =>
        Rdb.Instance.LocalInsertData(new FriendListSettingRecord
        {
            friendListSettingType = (int)type,
            sortingType = (int)sortingType,
            sortingOrderType = (int)sortingOrderType,
        });
}
