/*
 * Opens the result scene with a made-up result instead of one from a battle. The quest number is 0
 * because Sample takes the place of the server's answer.
 */
using Duzoru.Controller.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.QuestOutBattleResult;

/// <summary>A button for each of <see cref="QuestResultSamples"/>.</summary>
public sealed class QuestResultGalleryController : BaseController
{
    [Authored] Node backgroundTemplate = null!;

    public override bool IsViewFooter => false;

    public void Play(string sample) => GoTo(SceneType.QuestOutBattleResult,
        new QuestOutBattleResultController.InitialData(0) { Sample = QuestResultSamples.Named(sample) });

    protected override void OnStarted() => Run(SetBackground(backgroundTemplate.Copy(), null));
}
