/*
 * Lists what a new coach level brings and plays an animation that halts until the player touches
 * the screen. SetData and SetMemberImage fill it, then StartAnimation shows it. The animator's
 * events ask the scene for the voice, bring up the touch button and stop the animator at "Wait";
 * OnTouch lets it run on. The last event leads to EndAnimation, which tells the scene's
 * ICoachLevelUpEventHandler that it is over.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;
using LumoCommon.Core.Common;
using static Duzoru.View.QuestOutBattleResult.LevelUpWords;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>Tells what a new coach level brings, with praise from the player's favourite, and stays until it is touched.</summary>
public sealed class CoachLevelUpAnimation : Component, IAnimationEventReceiver
{
    const string MemberShader = "ZadizivaRozod/Sprite/ExtremeColorMaskForMixTexture";

    /// <summary>
    /// Remembers a touch that comes before "Wait", so that the animation then runs through without
    /// halting.
    /// </summary>
    bool isTouchScreen;

    [Authored] Text levelupText = null!;
    [Authored] Image memberImage = null!;
    [Authored] Text memberText = null!;
    [Authored] Button touchScreen = null!;
    [Authored(Optional = true)] Text? subDeckText;
    [Authored, Asks("event CoachLvUpVoice", "event TouchScreen", "event Wait", "event CoachLvUpEnd")] Animator animator = null!;

    public void SetData(UserLevelupMstModel beforeLevelupMst, UserLevelupMstModel afterLevelupMst, int beforeDeckCardNum,
        int afterDeckCardNum, int openMaxSubDeckCardNum)
    {
        var (before, after) = (beforeLevelupMst, afterLevelupMst);
        (string Name, int More)[] gains =
        [
            ("最大体力", after.MaxStamina - before.MaxStamina), ("デッキコスト", after.MaxDeckCost - before.MaxDeckCost),
            ("デッキ編成枠", afterDeckCardNum - beforeDeckCardNum), ("フォロー最大値", after.MaxFriend - before.MaxFriend),
        ];
        // The level and the refilled stamina are told each time, the gains between them only when
        // they have grown: a stamina of 50 that becomes 52 adds a line with "+2", and an unchanged
        // deck cost adds none.
        levelupText.Content = string.Join('\n', (IEnumerable<string>)
        [
            Reached("コーチLv.", after.Level),
            .. gains.Where(static gain => gain.More > 0).Select(static gain => Plain(gain.Name) + Strong($"+{gain.More}")),
            Plain("体力が") + Strong("全回復") + Plain("しました"),
        ]);
        memberText.Content = QuestMenuConfig.GetCoachLeveupMemberText(after.Level);
        // Written only where the layout has this text.
        subDeckText?.Content = $"<color=#f5266e>サブデッキ</color>が開放されました\n<size=32><color=#f5266e>+{openMaxSubDeckCardNum}</color></size>枠";
    }

    public void SetMemberImage(MixImageHolder holder) => holder.SetImage(memberImage, MemberShader);

    /// <summary>
    /// Both are needed, as EndAnimation switches the animator off.
    /// </summary>
    public void StartAnimation() => Node.Active = animator.Enabled = true;

    public void OnAnimationEvent(string eventName)
    {
        switch (eventName)
        {
            case "CoachLvUpVoice": BaseController.Tell<ICoachLevelUpEventHandler>(static scene => scene.PlayCoachLevelUpVoice()); break;
            case "TouchScreen": touchScreen.Node.Active = true; break;
            // Speed 0 freezes the animator in place, so "CoachLvUpEnd" can't arrive until OnTouch
            // sets it back to 1.
            case "Wait" when !isTouchScreen: animator.Speed = 0; break;
            case "CoachLvUpEnd": EndAnimation(); break;
        }
    }

    /// <summary>
    /// Leaves the node active; hiding it is up to whoever hears the message.
    /// </summary>
    public void EndAnimation()
    {
        animator.Enabled = false;
        BaseController.Tell<ICoachLevelUpEventHandler>(static scene => scene.EndCoachLevelUpAnimation());
    }

    /// <summary>
    /// The flag serves an early touch and the speed a late one, so both are set whichever it was.
    /// Hiding the button keeps it from being pressed again.
    /// </summary>
    public void OnTouch()
    {
        isTouchScreen = true;
        animator.Speed = 1;
        touchScreen.Node.Active = false;
    }
}
