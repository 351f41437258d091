using Duzoru.Data.MyPage;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    /// <summary>The scene's music: a sheet and a cue. Without them whatever plays goes on.</summary>
    [Authored(Optional = true)] protected string cueSheetName = "";
    [Authored(Optional = true)] protected string cueName = "";

    /// <summary>Play what the player has chosen for the home instead.</summary>
    [Authored(Optional = true)] bool inheritMyPageBgm;

    /// <summary>The music that played when the last popup opened: after a conversation it comes back.</summary>
    protected SoundPlayData? beforeSoundPlayingData;

    public virtual void PlayBgm()
    {
        var chosen = inheritMyPageBgm ? Kvs.Instance.GetDataSync<MyPageBgmSettingValue>() : null;
        if (chosen != null) PlayBgm(chosen.cueSheetName, chosen.cueName);
        else PlayBgm(cueSheetName, cueName);
    }

    /// <summary>Makes a member's voice ready.</summary>
    public virtual void SetupVoice(int memberId)
    {
        if (memberId != 0) SoundManager.Instance?.LoadCueSheet(VoiceSheet(memberId), isStreamingFiles: false);
    }

    public virtual void PlayVoice(int memberId, int voiceId)
    {
        if (memberId != 0) SoundManager.Instance?.Play(VoiceSheet(memberId), $"voice_common_{memberId:D3}_{voiceId:D3}");
    }

    static string VoiceSheet(int memberId) => $"login/voice_common_{memberId:D3}";

    static void PlayBgm(string? sheet, string? cue)
    {
        if (string.IsNullOrEmpty(sheet) || string.IsNullOrEmpty(cue) || SoundManager.Instance is not { IsReady: true } sounds) return;
        if (!sounds.IsAcbFileExist(sheet))
        {
            Log.Warning($"The music of {sheet} isn't here yet; what plays goes on");
            return;
        }
        sounds.LoadCueSheet(sheet, isStreamingFiles: true);
        sounds.Play(sheet, cue);
    }
}
