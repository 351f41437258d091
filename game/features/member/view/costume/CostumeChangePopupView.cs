/*
 * Lets the player try costumes on an avatar and passes the chosen id to the footer button, which
 * reports it to the scene when tapped. Show turns the owned records into a list of costumes,
 * builds one entry for each and sets up the avatar once the popup has opened. A tap on an entry
 * comes back through SelectCostume with its index. That index is the shared key: an entry's Id,
 * its place in dressPartsList and its place in selfCostumeMstList must agree.
 */
using Duzoru.Model.Costume;
using Duzoru.Model.User;
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.View.Common.Costume;

/// <param name="costumeMstList">Holds all that the player owns, and the one that is worn.</param>
public sealed record CostumeChangePopupData(UserModel userModel, IEnumerable<CostumeMstModel> costumeMstList,
    IEnumerable<CostumeDataModel> costumeDataList);

/// <summary>Shows the player's first favourite in each of their costumes. What is chosen goes to the scene, which has the say.</summary>
public sealed class CostumeChangePopupView : PopupView, IReads<CostumeChangePopupData>
{
    public enum SortType { None = 0, MstId = 1, Date = 2 }

    const int entryVoiceId = 107, PortraitLayer = 2;
    const string ChooseOne = "衣装を選択してください";

    readonly List<DressPartsView> dressPartsList = [];
    List<CostumeMstModel> selfCostumeMstList = [];
    UserModel userModel = null!;
    int selectedCostumeMstId;

    [Authored] Text oldCostumeNameText = null!;
    [Authored] Text newCostumeNameText = null!;
    [Authored] Node costumeScrollView = null!;
    [Authored] Node costumeListObj = null!;
    [Authored] Node costumePartsPrefab = null!;
    [Authored] HideCostumeChangePopupButton costumeChangePopupFooterSetButton = null!;
    [Authored] SkeletonAvatar skeletonAvatar = null!;
    [Authored] Node avatarShadow = null!;
    [Authored] Effect costumeChangeEffect = null!;

    /// <summary>
    /// Data of another type ends the call before base.Show, so the popup doesn't open and the
    /// action isn't run.
    /// </summary>
    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not CostumeChangePopupData given) return;
        userModel = given.userModel;
        var current = given.costumeMstList.FirstOrDefault(costume => costume.CostumeMstId == userModel.CurrentCostumeMstId);
        // Gives the highest CostumeDataId first: records 3, 9 and 5 become 9, 5, 3. A record whose
        // costume isn't in the master list yields null and is dropped by OfType, so the later
        // lookups by index meet no gaps.
        selfCostumeMstList = [.. Sort(given.costumeDataList, SortType.Date).Reverse()
            .Select(owned => given.costumeMstList.FirstOrDefault(costume => costume.CostumeMstId == owned.CostumeMstId))
            .OfType<CostumeMstModel>()];
        oldCostumeNameText.Content = current?.Name ?? "";
        newCostumeNameText.Content = ChooseOne;
        // The worn costume counts as chosen from the start, so the footer button holds a valid id
        // even if no entry is tapped.
        Choose(userModel.CurrentCostumeMstId);
        selfCostumeMstList.ForEach(AddEntry);
        costumeScrollView.Active = true;
        avatarShadow.Active = false;
        // The avatar and the icons are loaded only when the opening is done, after the caller's
        // action. The id is read at that moment, so a choice made meanwhile is respected.
        base.Show(container, data, () =>
        {
            action?.Invoke();
            SetAvatar(userModel.FavoriteQiraMember1, selectedCostumeMstId);
            dressPartsList.ForEach(static dress => dress.SetAvatarImage());
        });
        MemberVoices.StopAll();
        MemberVoices.Load(userModel.FavoriteQiraMember1);
        MemberVoices.Play(userModel.FavoriteQiraMember1, entryVoiceId);
    }

    public override void Hide(Action? action)
    {
        SetAvatarShown(false);
        base.Hide(action);
    }

    public override void OnPopupSuspend() => SetAvatarShown(false);

    public override void OnPopupResume()
    {
        // The layer weight is set anew each time the avatar's node is switched back on, just as
        // after a fresh setup.
        SetAvatarShown(true);
        skeletonAvatar.SetAnimatorLayerWeight(PortraitLayer, 1);
    }

    /// <summary>
    /// Every entry is gone through, so the one chosen before becomes pressable again while the new
    /// one is locked.
    /// </summary>
    public void SelectCostume(int index)
    {
        dressPartsList.ForEach(dress => dress.SetButton(dress.Id == index));
        var chosen = selfCostumeMstList[index];
        // Going back to the worn costume is no change, so the prompt returns in place of a name;
        // its id is still passed on by Choose.
        newCostumeNameText.Content = chosen.CostumeMstId == userModel.CurrentCostumeMstId ? ChooseOne : chosen.Name ?? "";
        Choose(chosen.CostumeMstId);
        SetAvatar(userModel.FavoriteQiraMember1, selectedCostumeMstId);
    }

    /// <summary>
    /// Date goes by CostumeDataId and not by a stored date. Both orders ascend, and None keeps the
    /// order given.
    /// </summary>
    static IEnumerable<CostumeDataModel> Sort(IEnumerable<CostumeDataModel> owned, SortType type) => type switch
    {
        SortType.MstId => owned.OrderBy(static costume => costume.CostumeMstId),
        SortType.Date => owned.OrderBy(static costume => costume.CostumeDataId),
        _ => owned,
    };

    /// <summary>
    /// The only place that changes the choice, so that the avatar's id and the footer button's id
    /// can't drift apart.
    /// </summary>
    void Choose(int costumeMstId)
    {
        selectedCostumeMstId = costumeMstId;
        costumeChangePopupFooterSetButton.SetId(costumeMstId);
    }

    void AddEntry(CostumeMstModel costume)
    {
        // Taken before the entry is added, so it equals the entry's coming place. The click
        // handler captures it and hands it to SelectCostume.
        var index = dressPartsList.Count;
        var isWorn = costume.CostumeMstId == userModel.CurrentCostumeMstId;
        var dress = costumePartsPrefab.Copy(costumeListObj).Get<DressPartsView>()!;
        dress.Node.Name = $"Dress{costume.CostumeMstId}";
        dress.Init(costume.Name, index, () => SelectCostume(index), costume);
        if (isWorn) dress.SetSelectDress(index);
        dress.SetButton(isWorn);
        dressPartsList.Add(dress);
    }

    void SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        // the first time the member just comes in
        if (skeletonAvatar.isSetuped) costumeChangeEffect.Play();
        skeletonAvatar.Setup(qiraMemberMstId, costumeMstId, () =>
        {
            // The shadow appears only when there is an avatar to cast it.
            avatarShadow.Active = skeletonAvatar.isSetuped;
            skeletonAvatar.SetAnimatorLayerWeight(PortraitLayer, 1);
        });
    }

    void SetAvatarShown(bool shown)
    {
        skeletonAvatar.Node.Active = shown;
        avatarShadow.Active = shown && skeletonAvatar.isSetuped;
    }
}
