/*
 * Builds the reward page and plays it: first the popup for a first clear, then the chests.
 * SetWinResultRewardView lays out tiles and chests, for which the pictures must be loaded.
 * StartFirstRewardAnimation opens the popup, whose end leads through firstRewardEndAction to
 * OpenChests, or opens the chests at once if there is nothing to announce. The chests then open at
 * intervals until EndDropOpenAnimation has counted the last one and sets EndDropReward;
 * SetFixReward cuts this short by opening the rest together.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Common;
using Duzoru.View.QuestOutBattleResult;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The first page: what a first clear and joining have brought, and the chests, which open one after the other.
public sealed partial class QuestOutBattleResultController : IGetItemPopupEventHandler, IDropRewardOpenEventHandler
{
    const string FirstClearLabel = "初回クリア", JoinLabel = "共闘報酬";
    const float ChestInterval = 0.3f, AllChestsTime = 0.5f;

    static readonly Popup<GetItemPopupData> GetItemPopup = new("CommonItemGet01");

    readonly List<QuestDropItemParts> questDropItemPartsList = [];
    /// <summary>
    /// dropItemIndex is the next chest to open, dropOpenCount the number whose opening has ended.
    /// The first runs ahead of the second while chests are still moving.
    /// </summary>
    int dropItemIndex, dropOpenCount;
    /// <summary>
    /// True while the chests open one by one. Clearing it ends the loop and keeps
    /// EndDropOpenAnimation from setting the end state.
    /// </summary>
    bool isDropOpenAnimation;

    /// <summary>What follows the popup that announces a reward.</summary>
    Action? firstRewardEndAction;

    [Authored] ScrollView rewardWindow = null!;
    [Authored] Node rewardContentList = null!;
    [Authored] Node noRewards = null!;
    [Authored] QuestResultRewardItemParts rewardItemParts = null!;
    [Authored] QuestDropItemParts questDropItemOpen = null!;

    public void SetWinResultRewardView()
    {
        foreach (var first in questResult.stageReward ?? []) AddTile(first.objectType, first.objectId, first.num, FirstClearLabel);
        foreach (var joined in questResult.stageJoinReward ?? []) AddTile(joined.objectType, joined.objectId, joined.num, JoinLabel);
        foreach (var drop in questResult.enemyReward ?? [])
            CreateDropRewardObject(drop.treasureRarity, drop.objectType, drop.objectId,
                GetSprite(drop.objectType, drop.objectId), drop.num);
        // Tiles and chests lie in the same list, so the notice appears only when neither was made.
        noRewards.Active = rewardContentList.Children.Count == 0;
        ShowGainsBefore();

        void AddTile(int type, int id, int num, string label) => CreateRewardObject(type, id, GetSprite(type, id), num, label);
    }

    public void CreateRewardObject(int type, int id, Sprite? image, int num, string name)
    {
        var tile = rewardItemParts.Node.Copy(rewardContentList);
        // The count is taken after the copy has joined the list, so the first tile is Tile1.
        // Chests are numbered by their own list: after two tiles the first chest is still Chest1.
        tile.Name = $"Tile{rewardContentList.Children.Count}";
        tile.Get<QuestResultRewardItemParts>()!.SetData(type, id, image, num, name);
    }

    public void CreateDropRewardObject(int treasureRarity, int type, int id, Sprite? sprite, int num)
    {
        var chest = questDropItemOpen.Node.Copy(rewardContentList).Get<QuestDropItemParts>()!;
        chest.SetData(treasureRarity, type, id, sprite, num);
        questDropItemPartsList.Add(chest);
        chest.Node.Name = $"Chest{questDropItemPartsList.Count}";
    }

    public void StartFirstRewardAnimation()
    {
        // Creating the data also sets firstRewardEndAction, so the popup has to follow; its end is
        // what opens the chests.
        if (CreateGetItemPopupData() is not { } data) OpenChests();
        else
        {
            PlaySe(soundConfig.SeGetReward);
            Open(GetItemPopup, data);
        }
    }

    /// <summary>Of several rewards it names the first.</summary>
    public GetItemPopupData? CreateGetItemPopupData()
    {
        // The pattern fails for a missing list as well as for an empty one, and both mean that
        // there is no popup.
        if (questResult.stageReward is not [{ objectType: var type, objectId: var id, num: var num }, ..]) return null;
        firstRewardEndAction = OpenChests;
        return new(GetFirstRewardSprite(type, id), GetItemName(type, id), num, "", (ObjectType)type);
    }

    /// <summary>
    /// The popup shows a costume in its larger picture, which is kept apart from the one on the
    /// tile.
    /// </summary>
    public Sprite? GetFirstRewardSprite(int type, int id) =>
        type == (int)ObjectType.Costume ? rewardCostumeSprite.GetValueOrDefault(id) : GetSprite(type, id);

    /// <summary>A popup's own end and a tap on it may come together.</summary>
    public void EndAnimation(PopupView popup)
    {
        if (firstRewardEndAction is not { } next) return;
        // Cleared before the popup is hidden, so that a second call returns above and the chests
        // are started once.
        firstRewardEndAction = null;
        StopSe(nowSeData);
        OnHidePopup(popup, () =>
        {
            // The result may be ended while the popup is still closing; the chests must not start
            // after that.
            if (!hasEnded) next();
        });
    }

    public void StartDropRewardAnimation()
    {
        // Starts the bonus count only if it has not been started already.
        if (orvendPointBonusTwinner == null) StartOrvendPointBonusAnimation();
        // Without chests no EndDropOpenAnimation would come, so the end state is set here.
        if (questDropItemPartsList.Count > 0) Run(AsyncPlayNextDropAnimation());
        else animState = AnimationState.EndDropReward;
    }

    public IEnumerator AsyncPlayNextDropAnimation()
    {
        (dropItemIndex, isDropOpenAnimation) = (0, true);
        // The flag is read again after each pause, so a skip stops the loop before its next chest.
        // Three chests left alone start at 0, 0.3 and 0.6 seconds.
        while (isDropOpenAnimation && dropItemIndex < questDropItemPartsList.Count)
        {
            PlayNextDropAnimation();
            yield return Wait.Seconds(ChestInterval);
        }
    }

    public void PlayNextDropAnimation()
    {
        if (dropItemIndex >= questDropItemPartsList.Count) return;
        PlaySe(soundConfig.SeTreasureOpen);
        var chest = questDropItemPartsList[dropItemIndex++];
        // The scroll takes as long as the pause between two chests, so it is over when the next
        // one is due.
        ScrollTo(rewardWindow, chest.Node, ChestInterval);
        chest.StartAnimation();
    }

    public void EndDropOpenAnimation()
    {
        // The count goes up even after a skip, as it stands first in the condition. With three
        // chests the first two calls return here and the third sets the end state, unless the flag
        // has been cleared.
        if (++dropOpenCount < questDropItemPartsList.Count || !isDropOpenAnimation) return;
        isDropOpenAnimation = false;
        animState = AnimationState.EndDropReward;
    }

    /// <summary>All the chests that are left open together.</summary>
    public IEnumerator SetFixReward()
    {
        // Stops AsyncPlayNextDropAnimation from opening more. It also means that
        // EndDropOpenAnimation no longer sets EndDropReward, so this routine leaves the state as
        // it is.
        isDropOpenAnimation = false;
        while (dropItemIndex < questDropItemPartsList.Count) questDropItemPartsList[dropItemIndex++].StartAnimation();
        PlaySe(soundConfig.SeTreasureOpen);
        // The scene mask stays up for the half second that the chests are given to open.
        EventMask.Instance?.Show(MaskType.Scene);
        yield return Wait.Seconds(AllChestsTime);
        EventMask.Instance?.Hide(MaskType.Scene);
    }

    void OpenChests()
    {
        animState = AnimationState.DropReward;
        StartDropRewardAnimation();
    }

    /// <summary>Downwards only, and no further than it takes to see the cell whole.</summary>
    /// <returns>Nothing when it is in sight already.</returns>
    Tween? ScrollTo(ScrollView list, Node cell, float seconds)
    {
        const float Margin = 12;
        var content = cell.Parent!.Area!;
        // This is how far the content must move up for the cell's lower edge, plus the margin, to
        // reach the bottom of the list. With a cell at -500, 100 high with pivot 0.5, and a list
        // 400 high, it is 500 + 50 + 12 - 400 = 162. Content at 0 slides to 162; content at 200 is
        // already past it and stays.
        var distance = -cell.Area!.AnchoredPosition.Y + HeightOf(cell) * cell.Area.Pivot.Y + Margin - HeightOf(list.Node);
        return distance > content.AnchoredPosition.Y ? content.SlideYTo(distance, seconds).On(this) : null;
    }
}
