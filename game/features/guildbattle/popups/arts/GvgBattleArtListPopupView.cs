using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;

namespace Duzoru.View.GvgBattle;

/// <summary>
/// "ArtListPopup": the arts that her rings have taught her, six to a page. They can be chosen while her guild may call one.
/// </summary>
public sealed class GvgBattleArtListPopupView : PopupView
{
    const float ArtStatusCheckIntervalTime = 0.5f;
    const int ContentsOnOnePageNum = 6;

    readonly List<GvgBattleShowConfirmArtButton> artButtonCompList = [];

    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] Node artButtonList = null!, emptyText = null!, usedText = null!;

    // templates
    [Authored] Node page = null!, artButton = null!;

    bool ArtButtonStatus = true, isArtAlreadyUse;

    protected override void OnStarted() => Run(GetArtData());

    IEnumerator GetArtData()
    {
        GvgBattleGetArtListRes? answer = null;
        yield return GvgBattleApi.GetArtList(told => answer = told, errors =>
        {
            BaseController.Instance?.OnShowErrorPopup(errors);
            if (this.IsAlive()) Close();
        });
        if (answer == null) yield break;
        usedText.Active = isArtAlreadyUse = answer.useArtInfo?.isArtAlreadyUse ?? false;
        emptyText.Active = answer.userArt is not [_, ..];
        if (emptyText.Active) yield break;
        PopupInit(answer.userArt!);
        while (!isArtAlreadyUse)
        {
            UpdateButtonStatus();
            yield return Wait.Seconds(ArtStatusCheckIntervalTime);
        }
    }

    void PopupInit(GvgBattleUserArtRecord[] artRecord)
    {
        ResetList();
        var arts = artRecord.Select(static art => GvgBattleUserArtModelRepository.Instance.FindByArtMstId(art.artMstId))
            .OfType<GvgBattleUserArtModel>().ToList();
        foreach (var onPage in arts.Chunk(ContentsOnOnePageNum))
        {
            var grid = page.Copy(artButtonList);
            foreach (var art in onPage) Add(art, grid);
        }
        SetupScrollSnapSelector(arts.Count);
    }

    void Add(GvgBattleUserArtModel art, Node grid)
    {
        var button = artButton.Copy(grid).Get<GvgBattleShowConfirmArtButton>()!;
        button.Node.Name = $"Art{artButtonCompList.Count + 1}";
        button.Node.Find("ArtButtonText")!.Get<Text>()!.Content = art.name;
        button.SetData(art.artMstId);
        button.SetAvtiveStatusBadge(art.isGuildAlreadyUsed);
        if (art.isGuildAlreadyUsed || isArtAlreadyUse) button.InactiveButton();
        artButtonCompList.Add(button);
    }

    void ResetList()
    {
        foreach (var old in artButtonList.Children.ToList()) old.DestroyNow();
        artButtonCompList.Clear();
    }

    void SetupScrollSnapSelector(int artRecordLength)
    {
        scrollSnapSelector.HorizontalPages = (artRecordLength + ContentsOnOnePageNum - 1) / ContentsOnOnePageNum;
        scrollSnapSelector.UpdateParPage();
        if (scrollSnapSelector.HorizontalPages > 1)
            scrollSnapSelector.onBeginDragDelegate += static () => GvgSounds.Play(static sounds => sounds.SeSwipe);
        scrollSnapSelector.Node.Parent!.Active = true;
    }

    /// <summary>Also wakes the arts that the guild has used. The server refuses those.</summary>
    void UpdateButtonStatus()
    {
        var guild = GvgBattleNow.OwnGuild;
        var isUsable = !guild.IsPlayArt() && !guild.IsPrepareArt() && guild.SiegeMode == GvgBattleSiegeMode.Field;
        if (isUsable == ArtButtonStatus) return;
        ArtButtonStatus = isUsable;
        foreach (var button in artButtonCompList)
        {
            if (isUsable) button.ActiveButton();
            else button.InactiveButton();
        }
    }
}

/// <summary>The dot of one page.</summary>
public sealed class GvgBattleArtPopupPagerAnchorView : Component
{
    [Authored] Node OnImage = null!, OffImage = null!;

    public bool isActive { get; private set; }

    public void OnActive(bool active) => (isActive, OnImage.Active, OffImage.Active) = (active, active, !active);
}
