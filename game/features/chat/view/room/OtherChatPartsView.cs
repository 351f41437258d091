/*
 * Shows a message with its sender's name, time and animated avatar. Init fills the texts and the
 * report button, while SetAvatar chooses the figure separately. A running row loads its avatar at
 * once; otherwise OnEnabled does it later.
 */
using Duzoru.Model.Chat;
using Duzoru.View.Avatar;
using Engine;
using Zephan.Chat;

namespace Duzoru.View.Chat;

/// <summary>Somebody else's message, with her favourite's face and a way to report it.</summary>
public sealed class OtherChatPartsView : BaseChatPartsView
{
    int qiraMemberMstId, costumeMstId;
    bool isSkeletonLoaded;

    [Authored] Node graduatedImage = null!;
    [Authored] Text userNameText = null!;
    [Authored] SkeletonMeshGraphic skeleton = null!;
    [Authored] ReportMessagePopupButton reportMessagePopupButton = null!;

    public void Init(Message message, ChatStampMstModel? stampModel, string? userName)
    {
        userNameText.Content = "{0} ({1})".Filled(userName.Literal(), message.Time());
        // The report carries the ids and the name from the message itself, not the userName that
        // the heading shows.
        reportMessagePopupButton.SetRoomId(message.roomId);
        reportMessagePopupButton.SetMessageId(message.messageId);
        reportMessagePopupButton.SetUserName(message.userName);
        Fill(message, stampModel);
    }

    public void SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        this.qiraMemberMstId = qiraMemberMstId;
        this.costumeMstId = costumeMstId;
        // New ids make the old figure outdated, so OnEnabled will load again if the row isn't
        // running yet.
        isSkeletonLoaded = false;
        if (IsRunning) LoadAvatar();
    }

    public void SetGraduatedImage() => (skeleton.Node.Active, graduatedImage.Active) = (false, true);

    /// <summary>
    /// Once the graduated image is up, the skeleton stays hidden even when avatars are switched on.
    /// </summary>
    public void AvatarSetActive(bool isActive) => skeleton.Node.Active = isActive && !graduatedImage.Active;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Member 0 is nobody, so there is nothing to load.
        if (qiraMemberMstId > 0 && !isSkeletonLoaded) LoadAvatar();
    }

    void LoadAvatar()
    {
        // Hidden until Setup calls back, so that no half-prepared figure shows.
        skeleton.SetActive(false);
        skeleton.Setup(qiraMemberMstId, costumeMstId, () =>
        {
            isSkeletonLoaded = true;
            skeleton.SetActive(true);
        });
    }
}
