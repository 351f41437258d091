/*
 * Lets the player choose slots, style of play, participation and favorite, and keeps the search
 * button loaded with the choice. OnStarted builds the chips, restores the saved conditions and
 * only then listens for changes; after that each change writes the whole condition into the button
 * again. In the three single-choice groups, any is -1 in the code but a chip of its own on the
 * screen, and Choose and ChoiceOf translate between the two. The slots have no such chip: there an
 * empty choice means any.
 */
using Duzoru.Config;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Duzoru.View.Guld;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Asks what a guild should be like. It opens with the conditions of the last search.</summary>
public sealed class ConditionsSerchPopupParts : PopupView
{
    const int Any = -1, MostSlots = 2;
    const string NotSpecified = "指定なし";

    // the place of the chip that stands for any
    const int gvgJoinTypeNotSpecifiedNum = 3, playStyleTypeNotSpecifiedNum = 4, FavoriteQiraMemberTypeNotSpecifiedNum = 3;

    [Authored] ChoiceChips participation = null!, playStyle = null!, favorite = null!;
    [Authored] ChoiceChips slots = null!;
    [Authored] Node notSpecifiedOnButton = null!, notSpecifiedOffButton = null!;
    [Authored] GuildConditionSearchButton GuildSerchEnableButton = null!;

    public void InitSearchCondition() => GuildSerchEnableButton.SetCondition([], Any, Any, Any);

    public void ViewSettingForSaveData()
    {
        var saved = GuildConditionSearchModelRepository.Instance.Get();
        slots.Chosen = saved.GvgTimeSearchType;
        Choose(participation, (int)saved.GvgJoinSearchType);
        Choose(playStyle, (int)saved.PlayStyleSearchType);
        Choose(favorite, (int)saved.GuildFavoriteMemberSearchType);
        // Passes true so that the pair of nodes for unspecified slots and the limit on slots are
        // brought up to date as well.
        OnValueChangeButton(true);
    }

    /// <param name="isGvgTimeCheck">It was a slot that changed.</param>
    public void OnValueChangeButton(bool isGvgTimeCheck)
    {
        // Style comes before participation here, though the screen's groups are listed the other
        // way round. Both are integers, so a swap would compile.
        GuildSerchEnableButton.SetCondition(slots.Chosen, ChoiceOf(playStyle), ChoiceOf(participation), ChoiceOf(favorite));
        // The pair of nodes and the limit depend on the slots alone, so a change in another group
        // stops here.
        if (!isGvgTimeCheck) return;
        (notSpecifiedOnButton.Active, notSpecifiedOffButton.Active) = (slots.Chosen is [], slots.Chosen is not []);
        IsSearchExecute();
    }

    /// <summary>No guild has more than two slots.</summary>
    public void IsSearchExecute() => slots.AllowAtMost(MostSlots);

    public void OnClickGvgTimeResetButton() => slots.Chosen = [];

    public void OnResetButton()
    {
        foreach (var group in Groups) Choose(group, Any);
        OnClickGvgTimeResetButton();
    }

    ChoiceChips[] Groups => [participation, playStyle, favorite];

    protected override void OnStarted()
    {
        InitSearchCondition();
        slots.Show(GuildWords.Slots(), []);
        participation.Show([.. LoadedConfig.SubscriptionGvgJoinType, NotSpecified], []);
        playStyle.Show([.. LoadedConfig.SubscriptionStyleType, NotSpecified], []);
        favorite.Show(["神推し", "2推し", "3推し", NotSpecified], []);
        ViewSettingForSaveData();
        // Subscribed last, so that filling and restoring the chips above can't run these handlers
        // while some groups are still unset.
        slots.Changed += () => OnValueChangeButton(true);
        foreach (var group in Groups) group.Changed += () => OnValueChangeButton(false);
    }

    /// <summary>
    /// For participation, Any (-1) becomes place 3, while choice 1 stays place 1.
    /// </summary>
    void Choose(ChoiceChips group, int choice) => group.Chosen = [choice == Any ? PlaceOfAny(group) : choice];
    /// <summary>
    /// The way back: with participation, place 1 gives 1 and place 3 gives -1. No chip or more than
    /// one also counts as Any.
    /// </summary>
    int ChoiceOf(ChoiceChips group) => group.Chosen is [var place] && place != PlaceOfAny(group) ? place : Any;

    /// <summary>
    /// Compares the group objects themselves. Whatever is neither participation nor playStyle is
    /// treated as favorite, so a fourth group needs a case of its own.
    /// </summary>
    int PlaceOfAny(ChoiceChips group) => group == participation ? gvgJoinTypeNotSpecifiedNum
        : group == playStyle ? playStyleTypeNotSpecifiedNum : FavoriteQiraMemberTypeNotSpecifiedNum;
}
