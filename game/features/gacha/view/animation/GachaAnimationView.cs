using Duzoru.Config.Gacha;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Util;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.View.Gacha;

/// <summary>
/// The clearing with the music box: all that is seen and heard of a draw. Its clips call some of these operations by name.
/// </summary>
public sealed partial class GachaAnimationView : Component
{
    [Authored] GachaAnimationFlowerView gachaAnimationFlowerView = null!;
    [Authored] GachaAnimationFlashView gachaAnimationSingleFlashView = null!;
    [Authored] GachaAnimationMultipleFlashView gachaAnimationMultipleFlashView = null!;
    [Authored] GachaAnimationCutInView cutInCard = null!;
    [Authored] GachaAnimationHighRareView highRareView = null!;

    /// <summary>The card as it was drawn; and for a chance-up, as it seemed and as it turns out to be.</summary>
    [Authored] GachaAnimationShaderView normalCard = null!, chanceUpCard = null!, chanceUpCardRare = null!;

    string currentStateName = "";
    int currentLoopCount;
    bool isGuildBoxGacha;

    [Authored]
    [Asks("bool ChanceUp", "bool CutIn", "bool Single", "bool MultiOver", "bool StartOk", "bool isRare", "int LoopCount",
        "trigger TapToNext", "trigger LoopRestart")]
    public Animator Animator { get; private set; } = null!;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<GachaDetailLogModel> GachaDetailLogModelList { get; set; } = [];

    public IGachaSoundConfig GachaSoundConfig { get; set; } = null!;

    /// <summary>How many objects lie behind; one more at each flip among several, and at each cut-in.</summary>
    public int CurrentCardCount { get; private set; }

    /// <summary>The one that is on; after the last, still that.</summary>
    public GachaDetailLogModel GachaDetailLogModel => GachaDetailLogModelList[Position];

    int Position => Math.Min(CurrentCardCount, GachaDetailLogModelList.Count - 1);
    bool isSingleGacha => GachaDetailLogModelList.Count == 1;

    public void Init(int expectedType, bool isGuildBoxGacha)
    {
        this.isGuildBoxGacha = isGuildBoxGacha;
        gachaAnimationFlowerView.SetFlowers(expectedType);
        gachaAnimationSingleFlashView.Node.Active = isSingleGacha;
        gachaAnimationMultipleFlashView.Node.Active = !isSingleGacha;
        if (isSingleGacha) gachaAnimationSingleFlashView.SetUI(GachaDetailLogModel.ObjectExpectedType);
        else
        {
            gachaAnimationMultipleFlashView.Init();
            foreach (var (i, log) in GachaDetailLogModelList.Index()) gachaAnimationMultipleFlashView.SetUI(i, log.ObjectExpectedType);
            currentLoopCount = GachaDetailLogModelList.Count;
        }
        foreach (var card in (GachaAnimationShaderView[])[normalCard, chanceUpCard, chanceUpCardRare]) card.Init();
        cutInCard.Init();
        highRareView.Init();
    }

    /// <param name="name">Of the switch that tells whether there is only one object.</param>
    public void InitAnimator(string name)
    {
        Animator.SetInt(LoopCountAnimatorVariableName, currentLoopCount);
        Animator.SetBool(name, isSingleGacha);
        Animator.Enabled = true;
        GetNextCardReady();
    }

    public void SetHighRereSupriseEmotionSprite(MixImageHolder picture) => highRareView.SetSupriseEmotionSprite(picture);
    public void SetHighRereDefaultEmotionSprite(MixImageHolder picture) => highRareView.SetDefaultEmotionSprite(picture);

    public void UpdateCurrentStateName(string stateName) => currentStateName = stateName;

    public void UpdateLoopCount()
    {
        if (currentLoopCount != 0) Animator.SetInt(LoopCountAnimatorVariableName, --currentLoopCount);
    }

    /// <summary>Every jump ends at or before the flip or the cut-in's loop, so each card passes just one of them.</summary>
    public void SkipNextAnimation()
    {
        var (chanceUp, flip, cutIn) = isSingleGacha
            ? (CardChanceUpAnimationStateName, CardFlipFinSingleAnimatorStateName, CutinSingleLoopAnimatorStateName)
            : (CardChanceUpMultiAnimationStateName, CardFlipAnimatorStateName, CutinMultiLoopAnimatorStateName);
        var reveal = Animator.GetBool(CutInAnimatorVariableName) ? cutIn : flip;
        switch (currentStateName)
        {
            case CardFlipLoopAnimationStateName or CutinSingleLoopAnimatorStateName or CutinMultiLoopAnimatorStateName:
                Animator.SetTrigger(TapToNextTriggerName);
                break;
            case CardSingleAnimatorStateName or CardMultiBallLoopStateName:
                Animator.Play(GachaDetailLogModel.IsChanceUp ? chanceUp : reveal, 0);
                break;
            case CardChanceUpAnimationStateName or CardChanceUpMultiAnimationStateName:
                Animator.Play(reveal, 0);
                break;
            case CutinSingleAnimatorStateName or CutinMultiAnimatorStateName:
                Animator.Play(cutIn, 0);
                break;
        }
    }

    public void DropBall() => gachaAnimationMultipleFlashView.Drop(CurrentCardCount);
    public void BurstBall() => gachaAnimationMultipleFlashView.Burst(CurrentCardCount);

    public void PlayGachaCardSE() => Play(GachaSoundConfig.SeGachaNormalCardFirst);
    public void WindSeStart() => Play(GachaSoundConfig.SeGachaWind);
    public void StarSeStart() => Play(GachaSoundConfig.SeGachaStar);

    public void PlayBallLoopSe() => Play(currentLoopCount == GachaDetailLogModelList.Count
        ? GachaSoundConfig.SeGachaMultiBallRoleFirst
        : GachaSoundConfig.SeGachaMultiBallRoleSecond);

    public void VoiceStart() => VoiceStart(cardMstModel?.QiraMemberMstId ?? 0, CutinVoiceComment);

    public void PlayHighRareVoice() => BaseController.Tell<IGachaAnimationEventHandler>(static scene => scene.PlayHighRareVoice());

    static void VoiceStart(int qiraMemberMstId, int voiceId) =>
        BaseController.Tell<IGachaAnimationEventHandler>(scene => scene.PlayQiraMemberVoice(qiraMemberMstId, voiceId));

    static void Play(SoundPlayData sound) => SoundManager.Instance?.Play(sound);
}
