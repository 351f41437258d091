/*
 * Runs the missions' button and decides which one of three battle buttons is shown. Init hides
 * them all; AsyncShowBattleButton then shows the fitting one and looks again every second,
 * changing it when the guild's battle opens or closes. Its local Activate picks the button, the
 * Activate methods pass that on, and HomeBattleButton does the animation. IsBattleOpen holds the
 * conditions, and the global switch it reads is kept in a field.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.Guild;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Model.GlobalConfig;
using Duzoru.Model.Guild;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>The missions' button, and the one large button: to the quests, or to the guild's battle while that is open.</summary>
public sealed class MyPageSubFooterParts : Component
{
    const float SecondsBetweenLooks = 1;

    [Authored] Image missionBadgeImage = null!;
    [Authored] Button missionButton = null!;
    [Authored] TransitionQuestBattleButton questBattleButton = null!;
    [Authored] TransitionGvgBattleButton gvgBattleButton = null!;
    [Authored] TransitionGvgBattleEventButton gvgBattleEventButton = null!;
    [Authored] Image gvgBattleEventButtonIconImage = null!;
    [Authored] Sprite[] gvgBattleEventButtonSpriteList = [];

    GlobalConfigMstModel? gvgEnable;

    HomeBattleButton[] BattleButtons => [questBattleButton, gvgBattleButton, gvgBattleEventButton];

    public void Init()
    {
        missionButton.Node.Scale = Vector3.Zero;
        foreach (var button in BattleButtons) button.Init();
    }

    public void SetMissionBadge(bool isExistClearMission) => missionBadgeImage.Node.Active = isExistClearMission;

    public void ShowMission(float duration, Action? callback) =>
        missionButton.Node.ScaleTo(1, duration).OnComplete(() => callback?.Invoke());

    public void SetParticleActive(bool isActive)
    {
        // Hidden buttons are passed over, so their effects are not turned on. One that is still
        // shrinking counts as shown.
        foreach (var button in BattleButtons.Where(static button => button.IsShow)) button.SetParticleActive(isActive);
    }

    public void ActivateQuestBattleButton(bool isActive, Action? callback) => Activate(questBattleButton, isActive, callback);

    public void ActivateGvgBattleButton(bool isActivate, Action? callback) => Activate(gvgBattleButton, isActivate, callback);

    public void ActivateGvgBattleEventButton(bool isActive, int gvgWarmootEventType, Action? callback)
    {
        // The picture is chosen only on showing; a button on its way out keeps the one it has.
        if (isActive) ShowFestival(gvgBattleEventButtonIconImage, gvgBattleEventButtonSpriteList, gvgWarmootEventType);
        Activate(gvgBattleEventButton, isActive, callback);
    }

    /// <summary>Goes on for as long as the player stays: the battle may open, and close, meanwhile.</summary>
    public IEnumerator AsyncShowBattleButton(GuildDataModel? guild, int gvgWarmootScheduleType, int gvgWarmootEventType)
    {
        var isOffered = guild != null && IsBattleOpen(guild);
        Activate(isOffered, true, null);
        // Without a guild the quest button stays and the routine ends here.
        while (guild != null)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (IsBattleOpen(guild) == isOffered) continue;
            var isGone = false;
            // Still uses the old value, to hide the button that is on show. The wait below keeps
            // the next one from growing in its place before it has gone.
            Activate(isOffered, false, () => isGone = true);
            yield return Wait.Until(() => isGone);
            // Flipped, not asked anew: if the battle has changed back during the hiding, the next
            // look puts it right.
            isOffered = !isOffered;
            Activate(isOffered, true, null);
        }

        void Activate(bool isGuildButton, bool isActive, Action? callback)
        {
            if (!isGuildButton) ActivateQuestBattleButton(isActive, callback);
            else if (gvgWarmootScheduleType == (int)GvgBattleScheduleType.In)
                ActivateGvgBattleEventButton(isActive, gvgWarmootEventType, callback);
            else ActivateGvgBattleButton(isActive, callback);
        }
    }

    /// <returns>Whether there is such a festival; if not, the image stays as it is.</returns>
    internal static bool ShowFestival(Image image, Sprite[] looks, int gvgWarmootEventType)
    {
        // Types count from 1: type 1 takes the first sprite, while 0 gives index -1 and so null,
        // as does a type beyond the array.
        var look = looks.ElementAtOrDefault(gvgWarmootEventType - 1);
        if (look == null) Log.Warning("gvgWarmootEventTypeの値が不正です");
        else image.Sprite = look;
        return look != null;
    }

    bool IsBattleOpen(GuildDataModel guild)
    {
        var hours = guild.GvgTimeTypeToday;
        // Either the battle or the time before it counts as open, but not until the guild has been
        // matched.
        if (!(GuildConfig.IsBattleStart(hours) || GuildConfig.IsPreBattleStart(hours)) || guild.IsBeforeMatching()) return false;
        if (!guild.MayFightToday) return false;
        // Asked again at each look that gets this far until an enabled entry is found, which is
        // then kept.
        if (gvgEnable is not { IsEnable: true }) gvgEnable = GlobalConfigMstModelRepository.Instance.GetGvgEnableModel();
        // A missing entry does not close the battle; only one whose value is false does.
        return gvgEnable is not { BoolValue: false };
    }

    static void Activate(HomeBattleButton button, bool isActive, Action? callback)
    {
        if (isActive) button.Show(callback);
        else button.Hide(callback);
    }
}
