/*
 * Shows one won item with its picture, name, count and an optional headline. Show keeps the data,
 * fills the view through SetData and only then lets PopupView open it. When the animator leaves
 * its state, OnStateExit calls EndAnimation, which hands this popup to the scene's handler.
 */
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.QuestOutBattleResult;

/// <param name="addText">A headline; empty for none.</param>
public sealed record GetItemPopupData(Sprite? getItemSprite, string itemName, int num, string addText, ObjectType objectType);

/// <summary>Holds up one thing that was won. It ends by itself, and only the scene closes it.</summary>
public sealed class GetItemPopupView : PopupView, IReads<GetItemPopupData>, IAnimatorStateExitHandler
{
    GetItemPopupData getItemPopupData = null!;

    [Authored] RewardIcon getItemImage = null!;
    [Authored] Text getItemText = null!;
    [Authored, Asks("state CommonItemGet01")] Animator animator = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call before base.Show, so nothing opens and the action
        // isn't passed on.
        if (data is not GetItemPopupData given) return;
        getItemPopupData = given;
        SetData();
        base.Show(container, data, action);
    }

    public void SetData()
    {
        var (sprite, name, num, headline, kind) = getItemPopupData;
        getItemImage.SetPicture(sprite, isTilted: kind is ObjectType.Card or ObjectType.RareCard);
        // "New", "Ring" and 3 give a yellow New with Ring×3 below it; a count of 1 or less adds no
        // number.
        getItemText.Content =
            (headline == "" ? "" : $"<color={GetHtmlColor(TextColor.Yellow)}>{headline}</color>\n") + name + (num > 1 ? $"×{num}" : "");
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        if (state.Name == "CommonItemGet01") EndAnimation();
    }

    public void EndAnimation()
    {
        animator.Enabled = false;
        BaseController.Tell<IGetItemPopupEventHandler>(scene => scene.EndAnimation(this));
    }

    public override void Close() { }
}
