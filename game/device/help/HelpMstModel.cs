/*
 * Wraps the help records for reading and answers the queries of the help scenes. One record type
 * holds both levels, told apart by CategoryType, and an entry belongs to the main category that
 * has the same MainCategoryId. The queries declared here go through Listed, which drops deleted
 * rows; they don't sort, so the controllers order the result themselves.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using static Duzoru.Data.Mst.HelpMstRecord;

namespace Duzoru.Model.Help;

/// <summary>A category of the help, or one of its entries.</summary>
public sealed class HelpMstModel(HelpMstRecord helpMstRecord)
{
    public int HelpMstId => helpMstRecord.helpMstId;
    public CategoryType CategoryType => helpMstRecord.categoryType;
    public int MainCategoryId => helpMstRecord.mainCategoryId;
    public int MainCategoryOrder => helpMstRecord.mainCategoryOrder;
    public int SubCategoryOrder => helpMstRecord.subCategoryOrder;
    public string? Title => helpMstRecord.title;
    public string? Content => helpMstRecord.content;
    [Spare] public string? TransitionCaption => helpMstRecord.transitionCaption;
    public string? TransitionSceneName => helpMstRecord.transitionSceneName;

    /// <summary>The film that the entry plays in place of its text.</summary>
    public string? ResourceName => helpMstRecord.resourceName;

    public bool IsDeleted => helpMstRecord.isDeleted;
    public DateTime CreatedTime => helpMstRecord.createdTime;
    public DateTime UpdatedTime => helpMstRecord.updatedTime;
}

public sealed class HelpMstModelFactory() : ModelFactory<HelpMstModelFactory, HelpMstRecord, HelpMstModel>(static row => new(row));

public sealed class HelpMstModelRepository()
    : ModelRepository<HelpMstModelRepository, HelpMstRecord, HelpMstModel>(static row => HelpMstModelFactory.Instance.Create(row))
{
    public List<HelpMstModel> GetAllMainCategories() => Listed(CategoryType.Main);

    /// <summary>
    /// Null when no main category has this id or the one that has it is marked deleted.
    /// </summary>
    public HelpMstModel? GetMainCategory(int mainCategoryId) => GetAllMainCategories().Find(row => row.MainCategoryId == mainCategoryId);

    /// <summary>
    /// Looks at the entries' own rows only: those of a deleted main category are still returned.
    /// </summary>
    public List<HelpMstModel> GetSubCategoriesByMainCategoryId(int mainCategoryId) =>
        Listed(CategoryType.Sub).FindAll(row => row.MainCategoryId == mainCategoryId);

    List<HelpMstModel> Listed(CategoryType level) => GetAll().FindAll(row => row.CategoryType == level && !row.IsDeleted);
}
