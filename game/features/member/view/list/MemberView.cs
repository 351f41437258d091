/*
 * Shows one member in a grid and passes a tap on to the scene. Init comes first, as it sets the id
 * that the tap reports. The picture, the selection mark and the love level have calls of their
 * own, since they come later or not in each kind of list.
 */
using Duzoru.Config.Member;
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>A member's tile.</summary>
public sealed class MemberView : BaseButton<IMemberViewEventHandler>
{
    [Authored] Text nameText = null!;
    [Authored] Image nameGround = null!, qiraMemberImage = null!;
    [Authored] Node favorite1BadgeObj = null!, favorite2BadgeObj = null!, favorite3BadgeObj = null!;
    [Authored] Node lockImage = null!, settingImage = null!, lovePointObject = null!;
    [Authored] Text lovePointText = null!;

    /// <summary>
    /// Stays 0 until Init has run.
    /// </summary>
    public int MemberId { get; private set; }

    /// <param name="isLock">Only a mark: the tap still goes to the scene, which says why the member can't be chosen.</param>
    public void Init(QiraMemberMstModel member, MemberViewList.Favorite favorite, bool isLock)
    {
        MemberId = member.QiraMemberMstId;
        Node.Name = $"Member{MemberId}";
        nameText.Content = member.Name ?? "";
        nameGround.Color = TeamColors.Of(member);
        // One value can match one badge at most; None and GuildSelect light none.
        favorite1BadgeObj.Active = favorite == MemberViewList.Favorite.God;
        favorite2BadgeObj.Active = favorite == MemberViewList.Favorite.Second;
        favorite3BadgeObj.Active = favorite == MemberViewList.Favorite.Third;
        lockImage.Active = isLock;
    }

    /// <summary>
    /// Gives the loader this tile's SetImage to call, so the tile needn't know where its picture
    /// comes from or when.
    /// </summary>
    public void StartSetImage(Action<Action<Sprite?>> setImage) => setImage(SetImage);

    public void SetImage(Sprite? sprite) => qiraMemberImage.FadeIn(sprite);

    /// <summary>
    /// Independent of the lock: a member who is chosen already can show both marks.
    /// </summary>
    public void SetSelect(bool flg) => settingImage.Active = flg;

    public void SetLovePoint(int lovePoint)
    {
        lovePointText.Content = $"{lovePoint}";
        lovePointObject.Active = true;
    }

    public override void Execute(IMemberViewEventHandler controller) => controller.OnClickMember(MemberId);
}
