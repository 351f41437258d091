/*
 * Plays the guild battle's sounds through SoundManager. Effects and music are picked from the
 * resolved configuration, while voices are built from a member's id and a voice number and end in
 * the private Say.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattle;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Manager.GvgBattle;

/// <summary>Plays a cue of the guild battle by its name: <c>GvgSounds.Play(sounds => sounds.SeReverse)</c>.</summary>
public static class GvgSounds
{
    public const string SharedVoices = "login/voice_battle_all";

    public static IGvgBattleSoundConfig Config => DefaultContainer.Resolve<IGvgBattleSoundConfig>();

    /// <summary>
    /// Without a SoundManager the ?. skips the arguments too, so the cue is not looked up and a
    /// music cue cannot throw.
    /// </summary>
    public static void Play(Func<IGvgBattleSoundConfig, SoundPlayData> cue, bool isContinuous = false) =>
        SoundManager.Instance?.Play(cue(Config), isContinuous);

    public static void Play(CommonSeType type) =>
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(type));

    public static void Click() => Play(CommonSeType.SeButtonClick);

    /// <summary>
    /// Pads to three digits: 7 gives login/voice_battle_007.
    /// </summary>
    public static string VoicesOf(int qiraMemberMstId) => $"login/voice_battle_{qiraMemberMstId:D3}";

    /// <summary>Whoever was speaking falls silent.</summary>
    public static void Say(int qiraMemberMstId, int voice) =>
        Say(VoicesOf(qiraMemberMstId), $"voice_battle_{qiraMemberMstId:D3}_{voice:D3}");

    /// <summary>
    /// EnterSiege, which is 91, gives voice_battle_all_091.
    /// </summary>
    public static void SayTogether(VoiceComment voice) => Say(SharedVoices, $"voice_battle_all_{(int)voice:D3}");

    static void Say(string sheet, string cue)
    {
        if (SoundManager.Instance is not { IsReady: true } sounds) return;
        sounds.StopVoiceAll();
        // The sheet is loaded before one of its cues is asked for.
        sounds.LoadCueSheet(sheet, isStreamingFiles: false);
        sounds.Play(sheet, cue);
    }
}
