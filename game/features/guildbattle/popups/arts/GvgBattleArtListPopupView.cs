/*
 * Asks the server for the player's arts when the popup starts, then makes a button for each from a
 * template and divides them into pages. From then on OnFrame checks at intervals whether the guild
 * may call an art, and switches the buttons when the answer changes. Both paths share the button
 * list, isArtAlreadyUse, and ArtButtonStatus, which is the state last given to the buttons.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.GvgBattle;

/// <summary>
/// "ArtListPopup": the arts that the player's rings have taught her, six to a page. They can be chosen while her guild may call one.
/// </summary>
public sealed class GvgBattleArtListPopupView : PopupView
{
    const float ArtStatusCheckIntervalTime = 0.5f;
    const int ContentsOnOnePageNum = 6;

    /// <summary>As wide as a column of arts.</summary>
    const int LongRightPadding = 338;

    readonly List<GvgBattleShowConfirmArtButton> artButtonCompList = [];

    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] Grid artButtonList = null!;
    [Authored] Node artButton = null!, emptyText = null!, usedText = null!;

    float ArtButtonCheckIntervalTime = 1;
    bool ArtButtonStatus = true, isArtAlreadyUse;

    protected override void OnStarted() => Run(GetArtData());

    protected override void OnFrame()
    {
        // The first check comes after one second, the later ones after half a second each.
        if ((ArtButtonCheckIntervalTime -= World.Delta) >= 0) return;
        ArtButtonCheckIntervalTime = ArtStatusCheckIntervalTime;
        UpdateButtonStatus();
    }

    IEnumerator GetArtData()
    {
        GvgBattleGetArtListRes? answer = null;
        yield return GvgBattleApi.GetArtList(told => answer = told, errors =>
        {
            BaseController.Instance?.OnShowErrorPopup(errors);
            // The popup may be gone by the time the errors arrive.
            if (this.IsAlive()) Close();
        });
        // Still null after an error, which has been shown by then.
        if (answer == null) yield break;
        usedText.Active = isArtAlreadyUse = answer.useArtInfo?.isArtAlreadyUse ?? false;
        // The pattern needs at least one element, so null and an empty array both count as empty.
        emptyText.Active = answer.userArt is not [_, ..];
        if (!emptyText.Active) PopupInit(answer.userArt!);
    }

    void PopupInit(GvgBattleUserArtRecord[] artRecord)
    {
        ResetList();
        // Arts without a master row drop out here, so the pages are counted from arts and not from
        // artRecord.
        var arts = artRecord.Select(static art => GvgBattleUserArtModelRepository.Instance.FindByArtMstId(art.artMstId))
            .OfType<GvgBattleUserArtModel>().ToList();
        arts.ForEach(Add);
        SetupScrollSnapSelector(arts.Count);
        // New buttons start awake, and a check made before the answer came may have left this
        // false. Without the reset, UpdateButtonStatus would see no change and leave them awake
        // while the guild can't call an art.
        ArtButtonStatus = true;
        UpdateButtonStatus();
    }

    void Add(GvgBattleUserArtModel art)
    {
        var button = artButton.Copy(artButtonList.Node).Get<GvgBattleShowConfirmArtButton>()!;
        button.Node.Name = $"Art{artButtonCompList.Count + 1}";
        button.Describe(art);
        button.SetData(art.artMstId);
        button.SetAvtiveStatusBadge(art.isGuildAlreadyUsed);
        if (art.isGuildAlreadyUsed || isArtAlreadyUse) button.InactiveButton();
        artButtonCompList.Add(button);
    }

    void ResetList()
    {
        // ToList is needed because destroying a node changes the children being walked. The
        // template must lie outside this grid, or it would go too.
        foreach (var old in artButtonList.Node.Children.ToList()) old.DestroyNow();
        artButtonCompList.Clear();
    }

    void SetupScrollSnapSelector(int artRecordLength)
    {
        // a last page with one column is as wide as the others
        var onLastPage = artRecordLength % ContentsOnOnePageNum;
        // With a Count of 2, 8 arts leave 2 for the last page, which is one column, and get the
        // padding; 10 leave 4 and don't.
        if (onLastPage > 0 && onLastPage <= artButtonList.Count)
            artButtonList.Padding = artButtonList.Padding with { Right = LongRightPadding };
        // Rounds up: 6 arts make one page, 7 make two.
        scrollSnapSelector.HorizontalPages = (artRecordLength + ContentsOnOnePageNum - 1) / ContentsOnOnePageNum;
        scrollSnapSelector.UpdateParPage();
        if (scrollSnapSelector.HorizontalPages > 1) scrollSnapSelector.onBeginDragDelegate += SoundManager.Flick;
        scrollSnapSelector.Node.Parent!.Active = true;
    }

    /// <summary>Also wakes the arts that the guild has used. The server refuses those.</summary>
    void UpdateButtonStatus()
    {
        // Once isArtAlreadyUse is set, the buttons stay asleep for good. Without a battle,
        // OwnGuild would be an empty guild that logs an error at each check.
        if (isArtAlreadyUse || GvgBattleModelRepository.Instance.FindCurrent() == null) return;
        var guild = GvgBattleNow.OwnGuild;
        var isUsable = !guild.IsPlayArt() && !guild.IsPrepareArt() && guild.SiegeMode == GvgBattleSiegeMode.Field;
        // Acts only on a change, so the states that Add gave the buttons last until then.
        if (isUsable == ArtButtonStatus) return;
        ArtButtonStatus = isUsable;
        foreach (var button in artButtonCompList)
        {
            if (isUsable) button.ActiveButton();
            else button.InactiveButton();
        }
    }
}
