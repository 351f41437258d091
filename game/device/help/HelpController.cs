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

    public void OnHelpItemButtonClick(HelpMstModel helpMstModel) => OnTransitionSceneStart<HelpSubController>(
        nameof(SceneType.HelpSub), new HelpSubController.HelpSubInitialData(helpMstModel), null, TransitionTime);

    protected override void OnStarted() => helpItemTemplate.CopyFor(
        HelpMstModelRepository.Instance.GetAllMainCategories().OrderBy(static category => category.MainCategoryOrder),
        helpMainCategoryList);
}
