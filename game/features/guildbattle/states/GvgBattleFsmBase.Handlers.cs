using System.Text.Json.Nodes;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.Deck;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;
using Zephan.Http;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// All that can happen to a state, and what it does about it unless it knows better.
public abstract partial class GvgBattleFsmBase
{
    const string NotInRoom = "通信が切れています。つながるまでお待ちください。";

    /// <summary>In the recovery room only the front row is seen.</summary>
    protected virtual bool IsInRecoveryRoom => false;

    // from the server

    public virtual void OnJoin(JsonNode? json) { }
    public virtual void OnLeave(JsonNode? json) { }
    public virtual void OnSystemBattleOuttime(GvgBattleSystemBattleOuttimeRes res) { }
    public virtual void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res) { }
    public virtual void OnUserAct(GvgBattleUserActRes res) { }
    public virtual void OnSequenceChangeAct(GvgBattleSequenceChangeRes res) { }
    public virtual void OnReceivePrepareArt(GvgBattleArtPrepareRes res) => this.InterpretArtInfluenceData(res.artInfluence);
    public virtual void OnCauseError(JsonNode? payload) => this.OnCauseErrorGeneral(payload);

    /// <summary>The server refused an act or a call.</summary>
    public virtual void OnCauseAppError(NubboResError? error) => GvgBattleFsmBaseExt.TellRefusal(error);

    public virtual void OnGetChatMessage(IEnumerable<Message> messages) => Ui.CharacterChatPartsList.OnGetChatMessage(
        messages.Where(message => !IsInRecoveryRoom || Members.FindByUserId(message.userId)?.IsFront() == true));

    // from the player

    public virtual void OnClickUseSkillCard(int cardDataId) { }
    public virtual void OnClickShowSkillDetail(int cardDataId) { }
    public virtual void OnClickUseNormalAttack() { }
    public virtual void OnClickUseNormalAttackSiege() { }
    public virtual void OnClickUseRecoveryPlayer() { }
    public virtual void OnClickSupplyCard() { }
    public virtual void OnClickShowConfirmArt(int artMstId) { }
    public virtual void OnClickPrepareArt(int artDataId) { }
    public virtual void OnClickExitBattle() { }
    public virtual void OnClickEnoughSpMask()
    {
        if (CanSend()) Ui.ShowSystemMessage("SPが不足しています");
    }

    public virtual void OnClickShowConfirmSequenceChangePopup(int userId, PopupView popupView) => this.BlockPartySequenceChange();
    public virtual void OnClickPartySequenceChange(int userId, PopupView popupView) => this.BlockPartySequenceChange();

    public virtual void OnClickShowQuizButton()
    {
        if (!AcceptsTap()) return;
        Ui.QuizPrepare();
        if (OwnMember.IsAuto) After(0.5f, () => this.ChangeAiMode(false));
        Ui.QuizSetup();
    }

    public virtual void OnClickChangeAiMode(bool? isAi)
    {
        if (!AcceptsTap()) return;
        GvgSounds.Click();
        SwitchAiMode(isAi);
    }

    public virtual void OnClickNotifyToGuildMember() => GvgBattleApi.SendNotification(_ =>
    {
        if (!IsBattleOn) return;
        GvgBattleDataManager.Instance.gvgBattleGeneral!.IsNotificationSended = true;
        Controller.OnShowPopup("SendedNotifyPopup", null);
    }, Refused);

    public virtual void OnSetGvgDeck(int deckDataId)
    {
        var name = DeckModelRepository.Instance.GetByDeckDataId(deckDataId)?.DeckName;
        Controller.OnShowConfirmPopup($"「{name.Literal()}」に\nデッキチェンジしますか？", () =>
        {
            Controller.OnHidePopup("DeckChangePopup", null);
            GvgBattleApi.ChangeDeckPlayer(deckDataId, _ =>
            {
                if (!IsBattleOn) return;
                // until the new cards have their pictures, the old ones mustn't be played
                EventMask.Instance?.Show(MaskType.Scene);
                var cache = GvgBattleResourceCacheManager.Instance;
                cache.ResetCardSSpriteCache();
                Controller.Run(cache.DeckCardAssetLoad(() =>
                {
                    EventMask.Instance?.Hide(MaskType.Scene);
                    CurrentBehaviour?.ShowHand();
                }));
            }, Refused);
        }, null, null);
    }

    // from the stage and the cut-ins

    public virtual void OnPlayCompleteGvgLoading() { }
    public virtual void OnEndSiegeWinDrama() { }

    /// <summary>The server has told what the player holds.</summary>
    internal virtual void ShowHand() => Ui.RefreshDeck(Hand);

    /// <summary>For a call's failure, which the state hears that is current by then.</summary>
    internal void Refused(IEnumerable<NubboResError> errors) => CurrentBehaviour?.OnCauseAppError(errors.FirstOrDefault());

    /// <summary>Outside the room or on a silent line nothing would arrive. The player is told so, and the caller changes nothing.</summary>
    protected static bool CanSend()
    {
        if (Session.IsInRoom && !Ui.LineSign.IsShown) return true;
        Ui.ShowSystemMessage(NotInRoom);
        return false;
    }

    /// <summary>Whether the player may act now. If so, her next act has to wait.</summary>
    protected static bool BeginAct()
    {
        if (Timer.IsRunning() || !CanSend()) return false;
        Timer.StartDelay(defaultActionDelay);
        return true;
    }

    protected virtual void SwitchAiMode(bool? isAi) => this.ChangeAiMode(isAi);

    bool AcceptsTap()
    {
        if (Session.isBlockImmediatelyClick) return false;
        Session.isBlockImmediatelyClick = true;
        After(buttonActiveDelayTime, static () => Session.isBlockImmediatelyClick = false);
        return true;
    }

    protected static void UpdateByInfluence(IEnumerable<GvgBattleUserActInfluenceData> influences)
    {
        foreach (var effect in influences)
            Members.FindByUserId(effect.actionUserId)?.Affect(effect.receivedUserId, effect.actionFlag, effect.actionValue);
    }
}
