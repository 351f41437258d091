/*
 * Prepares the show of a draw and opens it once its pictures are there. Initialize puts the logs
 * in show order and picks the member for rare draws; OnStarted then sets up sound and view and
 * starts the loads. Each load reports to CheckIfCanStart, and either the last report or the end of
 * the waiting time calls Begin, which lets the screen in and accepts taps. Until then the player
 * sees the loading icon.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Gacha;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Net.Http.Gacha;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.Controller.Gacha;

/// <summary>Shows a draw that the server has decided already. The graph leads; this tells it of taps, and hears of its states.</summary>
public sealed partial class GachaAnimationController : BaseController, IGachaAnimationEventHandler
{
    const int Surprised = 5;

    /// <param name="qiraMemberMstId">Whose offer it was; only handed on.</param>
    public sealed record InitialData(GachaExecRes? gachaExecRes, int qiraMemberMstId) : BaseInitialData
    {
        public bool isTicket { get; init; }
        public bool isTutorial { get; init; }
        public Sprite? iconSprite { get; init; }
        public bool isGuildBoxGacha { get; init; }
    }

    [Authored] GachaAnimationView gachaAnimationView = null!;
    [Authored] GachaAnimationUIView gachaAnimationUIView = null!;
    [Authored] GachaAnimationBirthdayView gachaAnimationBirthdayView = null!;

    /// <summary>
    /// This empty draw stands until Initialize gets fitting data; with it the log list stays empty
    /// and OnStarted leaves.
    /// </summary>
    InitialData draw = new(null, 0);

    /// <summary>In the order in which they are shown.</summary>
    List<GachaDetailLogModel> gachaDetailLogModelList = [];

    int unfinishedLoads;
    /// <summary>
    /// It also marks that Begin has run.
    /// </summary>
    bool isEnabledTapScreen;

    /// <summary>Who looks up in surprise before a rare draw.</summary>
    public int HighRareViewQiraMemberMstId { get; private set; }

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;
    /// <summary>
    /// The scene comes in only when Begin calls StartTransitionInAnimation.
    /// </summary>
    public override bool IsAutoTransition => false;

    /// <summary>
    /// Read it only after OnStarted has found logs, as the empty draw has no answer from the
    /// server.
    /// </summary>
    GachaExecRes gachaExecRes => draw.gachaExecRes!;
    /// <summary>
    /// It is built anew at each access, in the order the factory gives, unlike the stored list.
    /// </summary>
    List<GachaDetailLogModel> AsDrawn => GachaDetailLogModelFactory.Instance.Create(draw.gachaExecRes?.gachaDetailLog);
    Animator gachaAnimationAnimator => gachaAnimationView.Animator;
    bool isSingleGacha => gachaDetailLogModelList.Count == 1;
    /// <summary>
    /// A guild box draw never counts as rare, whatever its expected type, and so gets neither
    /// cut-in nor surprised member.
    /// </summary>
    bool isRare => !draw.isGuildBoxGacha && gachaExecRes.expectedType == (int)GachaAnimType.High;

    /// <summary>The best comes last; of several as good, the server's first.</summary>
    public static List<GachaDetailLogModel> InShowOrder(List<GachaDetailLogModel> logs) =>
        logs.MaxBy(static log => log.ObjectRarity) is { } best
            ? [.. logs.Where(log => log != best).OrderBy(static log => log.GachaDetailLogId), best]
            : [];

    public override void Initialize(BaseInitialData data)
    {
        if (data is not InitialData given) return;
        draw = given;
        // Logs 1, 2 and 3 with rarities 3, 5 and 5 are shown as 1, 3, 2: the first of the two
        // fives is held back for the end.
        gachaDetailLogModelList = InShowOrder(AsDrawn);
        HighRareViewQiraMemberMstId = given.isTutorial
            ? DefaultHighRareQiraMember
            : UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
    }

    /// <summary>
    /// Left empty on purpose of this scene's flow: back does nothing, and the show ends only
    /// through OnTransition.
    /// </summary>
    public override void OnTransitionSceneBackStart() { }

    protected override void OnStarted()
    {
        gachaAnimationUIView.Init();
        if (gachaDetailLogModelList.Count == 0)
        {
            // Without a log there is nothing to show, and later steps read the first one.
            OnTransitionSceneStart(SceneType.GachaEvent);
            return;
        }
        gachaAnimationBirthdayView.StopAnimation();
        EventMask.Instance?.LoadingIcon.Show();
        // This must come before the view is given its sound config, which is null until then.
        InitSound();
        gachaAnimationView.GachaDetailLogModelList = gachaDetailLogModelList;
        gachaAnimationView.GachaSoundConfig = soundGachaConfig;
        gachaAnimationView.Init(gachaExecRes.expectedType, draw.isGuildBoxGacha);
        Run(LoadImage());
    }

    IEnumerator LoadImage()
    {
        var view = gachaAnimationView;
        view.SetCardMstModel();
        view.SetItemMstModel();
        Func<Action, IEnumerator>[] loads =
            [LoadHighRareImage, view.LoadCardImage, view.LoadSilhouetteImage, view.LoadNameImage, view.LoadItemImage, view.LoadObjectImage];
        // The full count is set before any load runs, because a load may report at once, as
        // LoadHighRareImage does for a draw that isn't rare. Counting up inside the loop could
        // reach zero after the first of six.
        unfinishedLoads = loads.Length;
        foreach (var load in loads) Run(load(CheckIfCanStart));

        // the draw is paid for: what hasn't come by now is shown by a placeholder
        yield return Wait.Seconds(Pictures.Patience);
        // If the loads were quicker, Begin has already run and this call does nothing.
        Begin();
    }

    IEnumerator LoadHighRareImage(Action callback)
    {
        if (isRare && QiraMemberMstModelRepository.Instance.GetByQiraMemberId(HighRareViewQiraMemberMstId) is { } member)
        {
            MixImageHolder? smiling = null;
            // The usual face arrives through its callback while the surprised one loads; the wait
            // below covers the case that it is the slower of the two.
            QiraMemberAssetLoader.Instance.LoadQiraMemberLRenderer(member, createMaterial: true, picture => smiling = picture);
            yield return EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(HighRareViewQiraMemberMstId, Surprised,
                gachaAnimationView.SetHighRereSupriseEmotionSprite, MixImageHolder.ImageMode.SpriteRenderer);
            yield return Wait.Until(() => smiling != null);
            gachaAnimationView.SetHighRereDefaultEmotionSprite(smiling!);
        }
        // It reports even if there was nothing to load, or the count would never reach zero and
        // each such show would wait out the full time.
        callback();
    }

    void CheckIfCanStart()
    {
        if (--unfinishedLoads == 0) Begin();
    }

    void Begin()
    {
        // The last load and the waiting time can both get here, and a second run would start the
        // animator again.
        if (isEnabledTapScreen) return;
        isEnabledTapScreen = true;
        StartTransitionInAnimation();
        gachaAnimationView.InitAnimator(SingleAnimatorVariableName);
    }
}
