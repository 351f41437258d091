/*
 * Presents a newly opened map or difficulty in a popup that runs by itself. The typed Show writes
 * the name, opens the popup through the other Show, and loads the landscape. The animation and its
 * sound start in the callback given to base.Show, and when the animator leaves PlayState the scene
 * is told. The two subclasses differ in the name they show and in the method they call on the
 * scene.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>Plays the opening of a map to its end, and then tells the scene. Nothing else closes it.</summary>
public abstract class QuestNewAreaOpenView : PopupView, IReads<QuestMapMstModel>
{
    const string PlayState = "NewAreaOpen01";

    [Authored] Node animationObj = null!;
    [Authored] Animator animator = null!;
    [Authored] Image worldImage = null!;
    [Authored] Text nameText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMapMstModel map) return;
        nameText.Content = NameOf(map);
        Show(container, action);
        // Arrives after the popup has been asked to open. If no picture comes, the image keeps the
        // one it has.
        Run(WorldPicture.Load(map.MapGroup, world => worldImage.Sprite = world ?? worldImage.Sprite));
    }

    public override void Show(Node container, Action? action)
    {
        // it fills the screen, so it only fades
        AppearDisappearSize = Vector3.One;
        SoundManager.Instance?.LoadCueSheet("login/se_quest_common", isStreamingFiles: false);
        // Hooked before animationObj is made active, so the end can't be missed. Leaving any other
        // state is ignored.
        animator.Exited.Add(left =>
        {
            if (left.Is(PlayState)) BaseController.Tell<IQuestNewAreaOpenEventHandler>(TellEnd);
        });
        base.Show(container, () =>
        {
            // The caller's action runs first, then the animation and its sound begin together.
            action?.Invoke();
            animationObj.Active = true;
            SoundManager.Instance?.Play(DefaultContainer.Resolve<IQuestBattleSoundConfig>().SeNewQuestOpen);
        });
    }

    public override void Close() { }

    protected abstract string NameOf(QuestMapMstModel map);
    /// <summary>
    /// Passes the view itself along, since Close does nothing and the scene needs to know which one
    /// has finished.
    /// </summary>
    protected abstract void TellEnd(IQuestNewAreaOpenEventHandler scene);
}

public sealed class QuestNewMapOpenView : QuestNewAreaOpenView
{
    protected override string NameOf(QuestMapMstModel map) => map.Name;
    protected override void TellEnd(IQuestNewAreaOpenEventHandler scene) => scene.EndNewMapOpenAnimation(this);
}

public sealed class QuestNewModeOpenView : QuestNewAreaOpenView
{
    /// <summary>
    /// Extra is the one level named EXTRA; every other level reads HARD, so the easiest would too.
    /// </summary>
    protected override string NameOf(QuestMapMstModel map) =>
        $"{map.Name} {(map.MapGroupLv == (int)QuestMapGroupLv.Extra ? "EXTRA" : "HARD")}";

    protected override void TellEnd(IQuestNewAreaOpenEventHandler scene) => scene.EndNewModeOpenAnimation(this);
}
