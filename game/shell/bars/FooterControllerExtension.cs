using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Chat;
using Duzoru.Data.Footer;
using Duzoru.Data.Job;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.Chat;
using Duzoru.Net.Http.Footer;
using Duzoru.View.Chat;
using Duzoru.View.Common.Footer;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.ControllerExtension.Footer;

/// <summary>Stands beside a scene's controller and asks the server again and again what waits for the player.</summary>
public sealed class FooterControllerExtension : Component
{
    /// <summary>Battles' rooms are left as soon as they are over: nobody would find what is new in them.</summary>
    static readonly ChatRoomType[] shownRooms = [ChatRoomType.Guild, ChatRoomType.Group, ChatRoomType.Direct];

    Routine? footerPollingCor;

    /// <param name="onCompleteOnce">Called after the first answer.</param>
    public void StartFooterPolloing(Action? onCompleteOnce)
    {
        if (footerPollingCor != null)
        {
            Log.Debug("footer polling is already running");
            return;
        }
        footerPollingCor = Run(FooterPolling(onCompleteOnce));
    }

    public void StopFooterPolling()
    {
        footerPollingCor?.Stop();
        footerPollingCor = null;
    }

    public bool IsExistNewMessage(NewMessageList[]? newMessageList)
    {
        if (newMessageList is not { Length: > 0 }) return false;
        if (Kvs.Instance.GetDataSync<ChatNewMessageValue>()?.openedMessageList is not { } opened) return true;
        return newMessageList.Where(static message => shownRooms.Contains((ChatRoomType)message.roomType))
            .Any(message => !opened.Exists(seen => seen.lastMessageId == message.lastMessageId));
    }

    IEnumerator FooterPolling(Action? onCompleteOnce)
    {
        yield return Wait.Until(static () => BaseController.IsLoadCommonScene);
        while (true)
        {
            if (NubboUserInfo.HasSessionId) FooterApi.GetFooterBadgeList(Show, onError: null);
            yield return Wait.Seconds(Math.Max(LoadedConfig.GetNewMessageApiIntervalSec, 1));
        }

        void Show(FooterApi.GetFooterBadgeListRes? answer)
        {
            if (answer?.footerBadge is { } badges && FooterCanvas.Instance is { } footer) Mark(footer, badges);
            // an answer on a slow line may find that the player has left
            if (this.IsAlive()) onCompleteOnce?.Invoke();
            onCompleteOnce = null;
        }
    }

    void Mark(FooterCanvas footer, FooterBadgeValue badges)
    {
        footer.SetQuestBadgeActive(badges.isQuestFriendBadge || badges.isQuestGuildBadge);
        footer.SetChatBadgeActive(IsExistNewMessage(badges.newMessageList));
        AskSubDeckNew(UserModelRepository.Instance.GetOwn(),
            isNew => footer.SetCardBadgeActive(isNew || Kvs.Instance.GetDataSync<JobBadgeConfigValue>()?.isShowJobLevelMaxBalloon == true));
    }

    /// <summary>Whether the player may have sub decks and hasn't been told of them.</summary>
    internal static void AskSubDeckNew(UserModel? user, Action<bool> answer)
    {
        if (user is { MaxTeamSubDeckCardNum: > 0 })
            MiniTutorialManager.Instance?.IsMiniTutorialFinish(MiniTutorialManager.MiniTutorialType.SubDeck, isTold => answer(!isTold));
        else answer(false);
    }
}
