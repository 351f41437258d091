using System.Collections;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Tutorial;

/// <summary>Pages that explain a screen. It can be closed once the player has something to look at on each of them.</summary>
public sealed class MiniTutorialPopupParts : PopupView
{
    public sealed record InitData(List<MiniTutorialTipsMstModel> miniTutorialTipsMstModelList, Action? closeAct);

    List<MiniTutorialTipsMstModel> miniTutorialTipsMstModelList = [];

    /// <summary>What the pages are copies of.</summary>
    [Authored] MiniTutorialParts miniTutorialParts = null!;

    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] ScrollSnapPager pager = null!;
    [Authored] Node contentParts = null!;
    [Authored] HidePagePopupButton closeButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData pages) return;
        miniTutorialTipsMstModelList = [.. pages.miniTutorialTipsMstModelList.OrderByDescending(static page => page.Priority)];
        if (pages.closeAct != null) closeButton.SetAction(pages.closeAct);
        base.Show(container, data, action);
    }

    /// <summary>The back key is the close button: it waits for the pictures too, and tells whoever waits.</summary>
    public override void Close() => ClickBackKeyEvent();

    protected override void OnCreated() => closeButton.Get<Button>()!.Interactable = false;

    protected override void OnStarted()
    {
        var count = miniTutorialTipsMstModelList.Count;
        scrollSnapSelector.HorizontalPages = count;
        scrollSnapSelector.UpdateParPage();
        pager.UpdatePager();
        if (count > 1) scrollSnapSelector.onBeginDragDelegate += SoundManager.Flick;
        Run(AddPages());
    }

    IEnumerator AddPages()
    {
        foreach (var model in miniTutorialTipsMstModelList)
        {
            var page = miniTutorialParts.Node.Copy(contentParts).Get<MiniTutorialParts>()!;
            page.InitializeView(model);
            yield return Wait.Until(() => page.IsFinishLoadImage);
        }
        closeButton.Get<Button>()!.Interactable = true;
    }
}
