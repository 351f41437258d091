/*
 * Shows the sign at once and fades it out when hidden. IsLoading turns false as hiding begins,
 * while the node stays active until the fade completes.
 */
using Duzoru.Controller.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common;

/// <summary>The small sign that something is awaited. Battles have signs of their own.</summary>
public sealed class LoadingIcon : Component
{
    const float loadingIconFadeTime = 0.2f;

    static readonly string[] disableSceneList = [nameof(SceneType.GvgBattleController), nameof(SceneType.QuestPlayBattleController)];

    [Authored] Group canvasGroup = null!;

    Tween? tweener;

    public bool IsLoading { get; private set; }

    public void Show()
    {
        if (disableSceneList.Contains(BaseController.Instance?.Scene?.Name)) return;
        IsLoading = true;
        // A fade still under way would go on to lower the alpha and switch the node off under the
        // new showing.
        tweener?.Stop();
        canvasGroup.Alpha = 1;
        Node.Active = true;
    }

    public void Hide()
    {
        IsLoading = false;
        tweener?.Stop();
        tweener = canvasGroup.FadeTo(0, loadingIconFadeTime).OnComplete(() => Node.Active = false);
    }
}
