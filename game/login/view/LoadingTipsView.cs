/*
 * Fills a loading screen with tip pages and an avatar, and takes them away again. Show clears what
 * is left, builds the tips at once and starts a routine that adds the avatar when the user data
 * has come. Hide stops that routine, lets tips and avatar leave together, then clears and calls
 * back. Both work on the same parts, so the order of clearing matters.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Model.Tips;
using Duzoru.Model.User;
using Engine;
using LumoCommon;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Common;

/// <summary>Passes the time after the login: tips to turn through, and the player's favourite member beside them.</summary>
public sealed class LoadingTipsView : SceneSingleton<LoadingTipsView>
{
    const float FadeTime = 0.5f;
    const string DrawLayer = "TransitionUI", AvatarObjName = "AvatarViewParts", TipsObjName = "TipsViewParts";

    static readonly Vector3 AvatarPosition = new(265, -540, 0);
    static readonly Vector2 TipsSize = new(672, 825);

    readonly ShownParts parts = new();
    readonly List<LoadingTipsPartsView> tips = [];
    LoadingAvatarPartsView? avatarPartsView;
    Routine? running;

    [Authored] Node rootCanvas = null!;

    // templates
    [Authored] Node modalMaskParts = null!;
    [Authored] Node tipsParts = null!;
    [Authored] Node avatarPartsPrefab = null!;

    [Authored] ScrollSnapSelector scrollSnapSelector = null!;

    /// <summary>Takes the pages.</summary>
    [Authored] Node contentParts = null!;

    /// <summary>Holds all that turns.</summary>
    [Authored] Node mainParts = null!;

    [Authored] ScrollSnapPager pagerParts = null!;

    /// <param name="type">Whatever it is: here tips of all kinds are shown.</param>
    public void Show(TipsType type)
    {
        // An avatar still on its way from an earlier call must not join the new screen.
        running?.Stop();
        Clear();
        parts.Add(modalMaskParts, rootCanvas, "ModalMaskParts").Index = 0;
        ShowTips(TipsMstModelRepository.Instance.GetRandom());
        running = Run(ShowAvatar());
    }

    /// <param name="callback">Called when all of it is gone.</param>
    public void Hide(Action? callback)
    {
        running?.Stop();
        // The closing routine isn't kept in running, so a later Show doesn't stop it. The round
        // tells it whether the parts are still those it set out to close; if not, it leaves them
        // alone but still calls back.
        var round = parts.Round;
        Run(Steps());

        IEnumerator Steps()
        {
            // Each part runs its own routine, so they all fade at the same time and a single
            // FadeTime covers them.
            foreach (var tip in tips) tip.Run(tip.CloseTips(FadeTime, null));
            avatarPartsView?.Run(avatarPartsView.ClosingAvatar(FadeTime, null));
            // With nothing on the screen there is no wait.
            if (parts.Any) yield return Wait.Seconds(FadeTime);
            if (round == parts.Round) Clear();
            callback?.Invoke();
        }
    }

    protected override void OnCreated() => mainParts.Active = false;

    void ShowTips(List<TipsMstModel> chosen)
    {
        mainParts.Active = true;
        foreach (var tip in chosen)
        {
            var page = parts.Add(tipsParts, contentParts, TipsObjName);
            var room = page.Get<LayoutElement>() ?? page.Add<LayoutElement>();
            (room.MinWidth, room.MinHeight) = (TipsSize.X, TipsSize.Y);
            tips.Add(page.Get<LoadingTipsPartsView>()!);
            tips[^1].ShowTips(tip);
        }
        // The page count has to be set before the selector and the pager are updated from it.
        scrollSnapSelector.HorizontalPages = chosen.Count;
        scrollSnapSelector.UpdateParPage();
        pagerParts.UpdatePager();
        // A single page can't be turned, so dragging it makes no sound.
        scrollSnapSelector.onBeginDragDelegate = chosen.Count > 1 ? SoundManager.Flick : null;
    }

    IEnumerator ShowAvatar()
    {
        UserModel? user = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(told => user = told, onError: null);
        // Without user data the tips stay up alone.
        if (user == null) yield break;
        int[] favorites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        // The first slot that is filled counts: 0, 12, 7 gives 12. Three empty slots give 0, for
        // which CreateAvatar brings nobody.
        var favorite = favorites.FirstOrDefault(static member => member != 0);
        var avatar = parts.Add(avatarPartsPrefab, rootCanvas, AvatarObjName);
        avatar.Position = AvatarPosition;
        avatarPartsView = avatar.Get<LoadingAvatarPartsView>();
        yield return avatarPartsView!.CreateAvatar(favorite, user.CurrentCostumeMstId, DrawLayer, null);
    }

    void Clear()
    {
        parts.Clear();
        tips.Clear();
        // These references point at parts that have just been cleared, so they go along with them.
        avatarPartsView = null;
        mainParts.Active = false;
    }
}
