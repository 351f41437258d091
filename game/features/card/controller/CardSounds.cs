using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Controller.Common;

/// <summary>The common sounds that cards and decks make.</summary>
static class CardSounds
{
    static ICommonSeConfig Config => DefaultContainer.Resolve<ICommonSeConfig>();

    public static void Press() => SoundManager.Instance?.Play(Config.GetSoundPlayData(CommonSeType.SeButtonClick));

    /// <summary>It would go on when the player leaves a growing card in the middle of its gauge.</summary>
    public static void StopGauge() => SoundManager.Instance?.Stop(Config.SeLevelGuageUp);
}
