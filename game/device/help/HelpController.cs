/*
 * Lists the main categories of the help as copies of a template line, sorted by their order
 * number. A tapped line calls back through IHelpItemButtonEventHandler, and its category goes to
 * the HelpSub scene as initial data.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Help;
using Duzoru.Model.Help;
using Duzoru.View.Help;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Help;

/// <summary>The categories of the help.</summary>
public sealed class HelpController : BaseController, IHelpItemButtonEventHandler
{
    [Authored] Node helpMainCategoryList = null!;
    [Authored] HelpItem helpItemTemplate = null!;

    public void OnHelpItemButtonClick(HelpMstModel helpMstModel) =>
        GoTo(SceneType.HelpSub, new HelpSubController.HelpSubInitialData(helpMstModel));

    protected override void OnStarted() => helpItemTemplate.CopyFor(
        HelpMstModelRepository.Instance.GetAllMainCategories().OrderBy(static category => category.MainCategoryOrder),
        helpMainCategoryList);
}
