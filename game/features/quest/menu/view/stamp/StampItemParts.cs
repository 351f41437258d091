/*
 * Holds a stamp cell that can play its own stamping, and two buttons for the stamp sheets. SetData
 * draws the cell and remembers its GetType; StartAnimation acts on NowGet alone, and tells the
 * scene through BaseController when the press is done. The open button passes its stage's info to
 * the handler, and the icon button passes the popup and the cell's index, both given beforehand by
 * SetData.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Common;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

/// <summary>A cell of a stage's sheet. After a quest, the one just earned is stamped before the player's eyes.</summary>
public sealed class StampItemParts : StampCell
{
    public new enum GetType { None, Get, NowGet }

    /// <summary>
    /// Tells whether a stamping is still due. It moves from NowGet to Get when the press starts,
    /// not when it ends.
    /// </summary>
    GetType getType;

    public void Initialize() => SetData(0, 0, null, 0, 0, GetType.None);

    /// <param name="picture">Nothing lets the cell load its own.</param>
    public void SetData(int kind, int id, Sprite? picture, int number, int amount, GetType type)
    {
        var reward = new Reward(kind, id, amount);
        getType = type;
        // A number of 0 hides both icon and number, which is how Initialize makes the cell blank.
        icon.Node.Active = numberText.Node.Active = number > 0;
        Show(number, reward, isStamped: type == GetType.Get, isNext: type == GetType.NowGet);
        if (picture != null) icon.SetPicture(picture, reward.IsCard);
    }

    /// <summary>Tells the scene once when the stamp has come down.</summary>
    public void StartAnimation()
    {
        if (getType != GetType.NowGet) return;
        // Set before Press, so that a second call stops at the check above and the scene isn't
        // told twice.
        getType = GetType.Get;
        Press(static () => BaseController.Tell<IGetStampEventHandler>(static scene => scene.EndGetStampAnimation()));
    }

    public void ForceFastAnimation()
    {
        // May be called at any time: StartAnimation begins a stamping that is still due, and does
        // nothing for one already begun or for a cell without one.
        Hurry();
        StartAnimation();
    }
}

public sealed class StampDetailOpenButton : BaseButton<IStampDetailOpenEventHandler>
{
    StageSelectButtonInfo stageSelectInfo = null!;

    public void SetData(StageSelectButtonInfo info) => stageSelectInfo = info;

    public override void Execute(IStampDetailOpenEventHandler controller) => controller.OpenStampDetailPopup(stageSelectInfo);
}

public sealed class StampIconButton : BaseButton<IStampIconButtonEventHandler>
{
    QuestStampDetailPopup? questStampDetailPopup;
    int index;

    public void SetData(QuestStampDetailPopup popup, int index) => (questStampDetailPopup, this.index) = (popup, index);

    public override void Execute(IStampIconButtonEventHandler controller)
    {
        // Before SetData there is no popup to name, and the press is dropped.
        if (questStampDetailPopup != null) controller.SelectStampIcon(questStampDetailPopup, index);
    }
}
