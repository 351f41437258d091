/*
 * Turns taps on the home screen into calls on its event handler; the buttons decide nothing beyond
 * which call to make. The switch button alone keeps a state, held in its view changer, and flips
 * it with each tap. The slide dot takes no taps and is just lit or unlit from outside.
 */
using Duzoru.EventHandler.MyPage;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.MyPage
{
    /// <summary>Switches between the carousel and the leader's picture.</summary>
    public sealed class CardSwicthButton : BaseButton<IMyPageEventHandler>
    {
        /// <summary>What is shown now.</summary>
        public enum ViewStatus { Deck = 0, Appeal = 1 }

        [Authored] ViewChanger viewChanger = null!;

        public int CurrentStatus
        {
            get => viewChanger.Current;
            // Values out of range are pulled to the nearest status: 5 becomes 1, and -1 becomes 0.
            set => viewChanger.Current = Math.Clamp(value, (int)ViewStatus.Deck, (int)ViewStatus.Appeal);
        }

        public override void Execute(IMyPageEventHandler controller)
        {
            // Read once before the handler runs, so that the call and the flip below go by the
            // same status.
            var showsAppeal = CurrentStatus == (int)ViewStatus.Appeal;
            if (showsAppeal) controller.OnClickShowDeckCard();
            else controller.OnClickShowAppealCardSimple();
            // Set after the call, so this value wins over one the handler may have set meanwhile.
            CurrentStatus = (int)(showsAppeal ? ViewStatus.Deck : ViewStatus.Appeal);
        }
    }

    public sealed class CostumeChangeAvatarButton : BaseButton<IMyPageEventHandler>
    {
        public override void Execute(IMyPageEventHandler controller) => controller.OnClickCostumeChangeAvatar();
    }

    /// <summary>One dot of a row that tells which slide is shown.</summary>
    public sealed class MyPageSlideIconParts : Component
    {
        [Authored] Image slideIconOnImage = null!;

        public void SetSlideIconOnImage(bool isSelected) => slideIconOnImage.Node.Active = isSelected;
    }
}

namespace Duzoru.View.MyPage.Common
{
    public sealed class AvatarFaceButton : BaseButton<IMyPageEventHandler>
    {
        public override void Execute(IMyPageEventHandler controller) => controller.OnClickAvatarFace();
    }
}
