using Duzoru.Config;
using Duzoru.Model.User;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>"MenuPopup". The battle goes on behind it, unless it is over.</summary>
public sealed class GvgBattleMenuPopupView : PopupView
{
    // side by side in an object that only a master or sub-master sees
    [Authored] Node notifyToGuildMemberOnButton = null!, notifyToGuildMemberOffButton = null!;

    [Authored] Text ownGuildNameText = null!, ownJoinMemberCountText = null!, enemyGuildNameText = null!;
    [Authored] Node deckChangeDescription = null!, goesOnDescription = null!;

    public override void Show(Node container, Action? action)
    {
        var (guild, userId) = (OwnGuild, OwnMember.UserId);
        ownGuildNameText.Content = guild.GuildName.Literal();
        ownJoinMemberCountText.Content = $"{guild.ParticipatingNum}/{guild.TotalNum}";
        enemyGuildNameText.Content = EnemyGuild.GuildName.Literal();
        goesOnDescription.Active = !CurrentBattle.IsGvgFinished;
        notifyToGuildMemberOnButton.Parent!.Active = guild.GuildMasterUserId == userId || guild.GuildSubmasterUserIdArray.Contains(userId);
        deckChangeDescription.Active = UserModelRepository.Instance.GetOwn()?.Level < LoadedConfig.DeckChangeUserLevel;
        OnPopupResume();
        base.Show(container, action);
    }

    public override void OnPopupResume()
    {
        var isSent = CurrentBattle.IsNotificationSended;
        notifyToGuildMemberOnButton.Active = !isSent;
        notifyToGuildMemberOffButton.Active = isSent;
    }
}

/// <summary>"SendedNotifyPopup".</summary>
public sealed class GvgBattleSendedNotifyPopupView : PopupView;

/// <summary>"DisconnectPopup": the battle closes it when the line is back, unless the player has gone home by then.</summary>
public sealed class GvgBattleDisconnectPopupView : DisconnectPopupView
{
    protected override void OnDestroyed() => EventMask.Instance?.Hide(MaskType.Scene);
}
