/*
 * Shows one mission as a row, either in progress or cleared, and keeps what sorting and collecting
 * need to know of it. SetUI comes first: it sets the ids, the state and IsRotate. LoadImage then
 * picks a loader by the kind of reward, and each loader goes through Load, which hands the sprite
 * to a setter once it has come. The setters fit the picture's room for cards and costumes.
 * PressStamp and Disappear only animate; removing the row is up to the list.
 */
using System.Numerics;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.Mission;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Mission;

/// <summary>A mission in its list: with a bar while it's being done, with a stamp and a button once it is.</summary>
public sealed class MissionParts : Component
{
    const string itemGetStr = "{0}×{1}";
    const float CardScale = 0.85f, CostumeSize = 280, CostumeLift = 80;
    const float StampSeconds = 0.18f, StampFrom = 2.4f;

    [Authored] Node content = null!;
    [Authored] MissionRewardDetailButton itemImage = null!;

    /// <summary>What the reward's picture is fitted into.</summary>
    [Authored] Node pictureRoom = null!;

    [Authored] Text missionTitleText = null!;
    [Authored] Text missionItemText = null!;
    [Authored] MissionReceiveButton MissionCompleteButton = null!;
    [Authored] Node missionDetailPopupButton = null!;
    [Authored] MissionProgressBarView missionProgressBarView = null!;
    [Authored] Node clearStamp = null!;
    [Authored] Node newIcon = null!;

    public int MissionMstId { get; private set; }
    public int MissionTitleMstId { get; private set; }
    public int Priority { get; private set; }
    public bool IsClear { get; private set; }
    public bool IsRotate { get; private set; }
    /// <summary>
    /// Turns true only when a costume's picture has arrived, not in SetUI.
    /// </summary>
    public bool IsEnlarge { get; private set; }
    public string ContentName { get; private set; } = "";
    public int ContentNum { get; private set; }
    public MissionReceiveButton missionCompleteButton => MissionCompleteButton;
    /// <summary>
    /// Null until the reward's picture is set.
    /// </summary>
    public Sprite? ItemImage => itemImage.GetSprite();

    public void SetUI(MissionMstRecord mst, MissionDataModel? record, string name, bool isNew)
    {
        MissionMstId = mst.missionMstId;
        MissionTitleMstId = mst.missionTitleMstId;
        Priority = mst.priority;
        missionTitleText.Content = mst.title ?? "";
        // A mission without a progress record counts as not begun.
        var count = record?.Count ?? 0;
        // The check avoids a division by zero, and a mission that asks for 0 stays uncleared. The
        // cast comes before the division, since with ints 3 of 10 would give 0 instead of 0.3.
        var percent = mst.conditionsCount == 0 ? 0 : (float)count / mst.conditionsCount;
        // The share isn't capped, so 12 of 10 gives 1.2 and is cleared too.
        IsClear = percent >= 1;
        // This pair and the next one are opposites: a row shows either stamp and receive button,
        // or bar and detail button.
        MissionCompleteButton.Node.Active = clearStamp.Active = IsClear;
        missionProgressBarView.Node.Active = missionDetailPopupButton.Active = !IsClear;
        if (IsClear) MissionCompleteButton.SetMissionIdx([MissionMstId]);
        else missionProgressBarView.SetProgressData(percent, mst.conditionsCount, count);
        // Only switches the icon on; for false it stays as it was.
        if (isNew) newIcon.Active = true;

        (ContentName, ContentNum) = (name, mst.num);
        missionItemText.Content = itemGetStr.Filled(name, mst.num);
        // Must be known before the picture comes, as the reward button reads it then.
        IsRotate = new Reward(mst.objectType, mst.objectId).IsCard;
    }

    /// <summary>Lets the stamp come down once more.</summary>
    public Tween PressStamp(float delay)
    {
        // Hides the stamp during the delay; otherwise it would stand there at full size before it
        // falls.
        clearStamp.Scale = Vector3.Zero;
        // Shrinks from 2.4 times its size to 1, which looks like a stamp coming down.
        return Tween.Value(StampFrom, 1f, StampSeconds, size => clearStamp.Scale = new Vector3(size))
            .Ease(Ease.InQuad).Delay(delay).On(this);
    }

    /// <summary>
    /// Fades and slides over the same time. The row still exists afterwards and stays in the list
    /// until DestroyMissionPart is called.
    /// </summary>
    public void Disappear(float transitionFadeTime, float transitionFinalPosition)
    {
        ColorUtil.FadeOutAll(content, transitionFadeTime);
        content.MoveXTo(transitionFinalPosition, transitionFadeTime);
    }

    /// <summary>
    /// The first kind that matches wins. What is none of the four but has a name is taken for a
    /// currency, crystal or else gold. A reward without a name gets no picture.
    /// </summary>
    public void LoadImage(Reward reward)
    {
        if (reward.Card is { } card) LoadCardImage(card);
        else if (reward.Item is { } item) LoadItemImage(item);
        else if (reward.Costume is { } costume) LoadCostumeImage(costume);
        else if (reward.Job is { } ring) LoadJobImage(ring);
        else if (reward.Name != "") LoadObjectImage(reward.IsCrystal ? ObjectAssetLoader.Type.Crystal : ObjectAssetLoader.Type.Gold);
        else SetContentImage(null);
    }

    public void LoadCardImage(CardMstModel card) => Load(new(ObjectType.Card, card.CardMstId), SetCardImage);
    public void LoadItemImage(ItemMstModel item) => Load(new(ObjectType.Item, item.ItemMstId), SetContentImage);
    public void LoadCostumeImage(CostumeMstModel costume) => Load(new(ObjectType.Costume, costume.CostumeMstId), SetCostumeImage);
    public void LoadJobImage(JobMstModel job) => Load(new(ObjectType.Job, job.JobMstId), SetContentImage);

    /// <summary>
    /// Gold loads the picture of Money, and any other type that of FreeCoin. Both go by type alone,
    /// without an id.
    /// </summary>
    public void LoadObjectImage(ObjectAssetLoader.Type type) =>
        Load(new(type == ObjectAssetLoader.Type.Gold ? ObjectType.Money : ObjectType.FreeCoin), SetContentImage);

    public void SetContentImage(Sprite? sprite) => itemImage.SetSprite(sprite);

    public void SetCardImage(Sprite? sprite)
    {
        // The room is scaled, not the sprite, and only when the picture arrives.
        pictureRoom.Scale = new Vector3(CardScale, CardScale, 1);
        SetContentImage(sprite);
    }

    /// <summary>A figure is tall and slim, so it gets more room.</summary>
    public void SetCostumeImage(Sprite? sprite)
    {
        pictureRoom.Area!.Size = new Vector2(CostumeSize);
        pictureRoom.Position = new Vector3(0, CostumeLift, 0);
        // The receive button passes this on, so that whoever shows the reward next can give it
        // more room as well.
        IsEnlarge = true;
        SetContentImage(sprite);
    }

    /// <summary>With the scene, since the rows of closed tabs are asleep.</summary>
    void Load(Reward reward, Action<Sprite?> show) => Pictures.RunWithScene(reward.LoadPicture(sprite =>
    {
        // The loading runs with the scene and can outlast the row, so a row that was destroyed
        // meanwhile is left alone.
        if (this.IsAlive()) show(sprite);
    }));
}
