using System.Collections;
using Duzoru.Util;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// The dressing room of a besieged guild: a lamp over the door for each who stands again, and the statue on a small screen.
/// Only its renderers are switched off while the arena is shown, so that the door's animator keeps what it is told meanwhile.
/// </summary>
public sealed class GvgBattleBackgroundRevivalView : Component
{
    const string RoomImage = "GvgBackgroundRevivalImage", GlowImage = "GvgBackgroundRevivalGlowImage";
    const string FloorImage = "GvgBackgroundRevivalFloorImage";
    const string DoorLeftImage = "GvgBackgroundRevivalDoor001Image", DoorRightImage = "GvgBackgroundRevivalDoor002Image";

    readonly BackgroundPieces resoucesMap = new();

    [Authored] Node screenRoot = null!, screenTemplate = null!, backgroundRevivalDoorContainer = null!;
    [Authored, Asks("state RevivalRoomBgGlow", "state RevivalRoomBgGlow02")] Animator frontSpriteGlowAnimator = null!;
    [Authored] SpriteRenderer backgroundRivivalSprite = null!, backgroundRivivalGlowSprite = null!;
    [Authored] SpriteRenderer backgroundRivivalFloorWhiteSprite = null!;
    [Authored] SpriteRenderer backgroundRevivalDoorLeftSprite = null!, backgroundRevivalDoorRightSprite = null!;

    /// <summary>For the room, if its picture doesn't come.</summary>
    [Authored] Sprite placeholder = null!;

    Node? screen;

    Animator? screenAnimator => screen?.Get<Animator>();

    public IEnumerator InitBackground(Action? callback)
    {
        var bundle = CurrentBattle.BackgroundRevivalAssetBundleName;
        yield return resoucesMap.LoadFirst(bundle, RoomImage, placeholder);
        string[] others = [GlowImage, FloorImage, DoorLeftImage, DoorRightImage];
        yield return this.RunAll(others.Select(name => resoucesMap.Load(bundle, name)));
        AttachResouces();
        callback?.Invoke();
    }

    public void AttachResouces()
    {
        resoucesMap.Put(RoomImage, backgroundRivivalSprite);
        resoucesMap.Put(GlowImage, backgroundRivivalGlowSprite);
        resoucesMap.Put(FloorImage, backgroundRivivalFloorWhiteSprite);
        resoucesMap.Put(DoorLeftImage, backgroundRevivalDoorLeftSprite);
        resoucesMap.Put(DoorRightImage, backgroundRevivalDoorRightSprite);
    }

    public void Activate(bool active)
    {
        backgroundRivivalSprite.Enabled = backgroundRivivalGlowSprite.Enabled = backgroundRivivalFloorWhiteSprite.Enabled = active;
        screen?.Active = active;
        foreach (var sprite in backgroundRevivalDoorContainer.FindAllDown<SpriteRenderer>(inactiveToo: true)) sprite.Enabled = active;
        foreach (var particles in backgroundRevivalDoorContainer.FindAllDown<ParticleSystem>(inactiveToo: true))
        {
            particles.Clear();
            if (active) particles.Play();
        }
    }

    public void PrepareRecovery()
    {
        if (screen != null) return;
        screen = screenTemplate.Copy(screenRoot);
        // this is asked for before the cover has closed over the arena
        screen.Active = backgroundRivivalSprite.Enabled;
    }

    public void RecoveryModeStartSituation() => Play("MiniScreenLoop", "RevivalRoomBgGlow");
    public void RecoveryModeStatueBrokenSituation() => Play("MiniScreenBrokenStatue", "RevivalRoomBgGlow02");

    void Play(string onScreen, string glow)
    {
        screenAnimator?.Play(onScreen);
        frontSpriteGlowAnimator.Play(glow);
    }
}
