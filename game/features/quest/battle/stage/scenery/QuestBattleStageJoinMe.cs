/*
 * Shows the favourite's entrance, driven step by step by the events of her clip. Init dresses the
 * image and hides the line; the clip's events then open the line with its voice, close it, send
 * the glow to the player's own character and finally report the end to the scene. Whether the
 * player starts the battle or joins a running one decides both the text and the voice.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Manager.Common;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Model.User;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Util;

namespace Duzoru.View.QuestBattle;

/// <summary>The player's favourite at the opening of a battle. Its clip tells when she speaks, flies and has arrived.</summary>
public sealed class QuestBattleStageJoinMe : Component, IAnimationEventReceiver
{
    const string normalMessage = "よっしゃいくぞー!!", joinMessage = "援護します!!";
    const int StartVoice = 20, JoinVoice = 68;
    const float moveDuration = 0.5f;

    [Authored] SpriteRenderer joinMeMemberImage = null!;
    [Authored] Node effectRoot = null!;
    [Authored] Text joinMeCommentText = null!;

    /// <summary>Named here for the content check: the battle waits for the last of these.</summary>
    [Authored, Asks("event OpenJoinMeComment", "event CloseJoinMeComment", "event MoveJoinMeGlow", "event StopJoinMeGlow")]
    Animator? animator;

    /// <summary>
    /// Without a controller the comparison is false, so the normal line and voice are used.
    /// </summary>
    static bool IsJoining => QuestBattleController.Instance?.QuestStartType == QuestStartType.JoinBattle;

    public void Init(MixImageHolder imageHolder)
    {
        imageHolder.SetImage(joinMeMemberImage);
        // The same 2 from which Speak fades down to 1; another value here would make the glow jump
        // when she starts to speak.
        joinMeMemberImage.Material?.SetNumber("_GlowRatio", 2);
        joinMeCommentText.Node.Active = false;
        joinMeCommentText.SortingLayer = joinMeMemberImage.SortingLayer;
        // One above the image on the same layer, or the picture could cover the text.
        joinMeCommentText.Order = joinMeMemberImage.Order + 1;
        if (PlatformUtil.IsTallerThanBaseResolution()) Get<FollowObjectPosition>()!.SetRelativePosition(new Vector3(0, -1, 0));
    }

    [Spare] public void ReceiveAnimationEvent(string eventName) => OnAnimationEvent(eventName);

    public void OnAnimationEvent(string eventName)
    {
        // The names must match the clip's events to the letter; an unknown one is ignored without
        // a warning.
        switch (eventName)
        {
            case "OpenJoinMeComment": Speak(); break;
            case "CloseJoinMeComment": joinMeCommentText.Node.Active = false; break;
            case "MoveJoinMeGlow": MoveJoinMeGlow(); break;
            case "StopJoinMeGlow":
                Node.Active = false;
                BaseController.Tell<IQuestBattleUIEventHandler>(scene => scene.OnEndJoinMeGlow());
                break;
        }
    }

    public void MoveJoinMeGlow()
    {
        var own =
            QuestBattleCharacterManager.Instance?.GetCharacterBySideAndUserId(SideType.Lhs, QuestBattleDataManager.Instance.OwnUserId);
        // With no character of her own player on the stage there is no target, so the glow stays
        // where it is.
        if (own == null) return;
        var place = CameraManager.Instance.ConvertPosition("FrontSprite", "CutinSprite", own.DefaultPosition) with { Z = 0 };
        // A repeated event would otherwise leave two movements pulling at the same node.
        Tween.Stop(effectRoot);
        effectRoot.MoveAlongWorld(moveDuration, place + new Vector3(0.1f, 0.5f, 0)).Ease(Ease.Linear);
    }

    void Speak()
    {
        joinMeCommentText.Content = IsJoining ? joinMessage : normalMessage;
        joinMeCommentText.Node.Active = true;
        // the favourite arrives as a light and takes on her own colours as she speaks
        if (joinMeMemberImage.Material is { } look) Tween.Value(2f, 1f, 0.25f, glow => look.SetNumber("_GlowRatio", glow)).On(this);
        // The doubled braces leave {0:D3} in the string as a placeholder, while the line's number
        // is filled in here: voice_battle_{0:D3}_068 when joining, voice_battle_{0:D3}_020
        // otherwise.
        var cue = $"voice_battle_{{0:D3}}_{(IsJoining ? JoinVoice : StartVoice):D3}";
        BattleSounds.Say(new("login/voice_battle_{0:D3}", cue), UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0);
    }
}
