/*
 * Offers the film about the guild battle and plays it. ShowConfirmMovie checks two flags, Ask puts
 * the question, and the answer sets one of them: GvgMovie when the player accepts, Gvg when they
 * decline. GvgMovieStart then plays the film over the other views and calls back at its end.
 */
using Duzoru.Controller.Common;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Duzoru.View.Common.Transition;
using Engine;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;
using LumoCommon.Util;

namespace Duzoru.Manager.Tutorial;

// The guild battle has a film of its own, which is offered once.
public sealed partial class MiniTutorialManager
{
    const string GvgMoviePath = "movie/login/gvg_movie.film";
    const string Question = "ギルドバトルについての説明動画を見ますか？", Reward = "動画再生報酬のクリスタル ×300を\nプレゼントボックスへ送りました";

    /// <summary>
    /// Made at the first showing and kept; afterwards it is only hidden and shown again.
    /// </summary>
    MovieParts? movie;

    [Authored] MovieParts movieParts = null!;

    /// <param name="closeMovie">Called after the film; not when the player doesn't want it, or has been asked before.</param>
    public void ShowConfirmMovie(Action closeMovie) => IsMiniTutorialFinish(MiniTutorialType.Gvg, declined =>
    {
        // Either flag stops the question: Gvg = true ends here, and with Gvg = false a GvgMovie
        // that is true does the same. closeMovie isn't called in those cases, so a caller mustn't
        // wait for it.
        if (!declined) IsMiniTutorialFinish(MiniTutorialType.GvgMovie, seen => { if (!seen) Ask(closeMovie); });
    });

    public void GvgMovieStart(Action closeMovie)
    {
        movie ??= movieParts.Node.Copy(TransitionCanvas.Instance!.Node).Get<MovieParts>()!;
        movie.Node.Active = true;
        var sounds = SoundManager.Instance!;
        sounds.StopBgmAll();
        movie.Play(ResourceFileManager.Instance.LocalPathBase + GvgMoviePath, () =>
        {
            movie.Node.Active = false;
            // Looked up when the film ends, so the popup goes to the controller that is current
            // then.
            BaseController.Instance?.OnShowOkPopup(Reward, null, null);
            closeMovie();
        });
        // Stands outside the callback: this music is started right after the film is, not when it
        // ends.
        sounds.LoadCueSheet("login/bgm_gvg", isStreamingFiles: true);
        sounds.Play("login/bgm_gvg", "bgm_gvg_001");
    }

    void Ask(Action closeMovie)
    {
        // The popups must be added to the controller first, as the next line asks for one by name.
        AddPopupView();
        BaseController.Instance?.OnShowPopup("GvgMovieConfirmPopup", new GeneralPopupView.InitData(Question, Accept, Decline), null);

        void Accept() => MiniTutorialApi.FinishMiniTutorial((int)MiniTutorialType.GvgMovie, _ =>
        {
            if (PlatformUtil.IsTallerThanBaseResolution()) CommonBelt.Instance?.Show();
            // Combined delegates run in order, so closeMovie comes first and the belt is hidden
            // after it. Hide is called even where the belt wasn't shown.
            GvgMovieStart(closeMovie + (() => CommonBelt.Instance?.Hide()));
        }, null);

        static void Decline() => MiniTutorialApi.FinishMiniTutorial((int)MiniTutorialType.Gvg, null, null);
    }
}
