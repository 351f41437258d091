using Duzoru.Data.MyPage;
using Duzoru.View.Common;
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

    public virtual void SetupVoice(int memberId) => MemberVoices.Load(memberId);
    public virtual void PlayVoice(int memberId, int voiceId) => MemberVoices.Play(memberId, voiceId);

    /// <summary>Lets a member speak who may not have said anything yet.</summary>
    protected void Greet(int memberId, int voiceId)
    {
        SetupVoice(memberId);
        PlayVoice(memberId, voiceId);
    }

    public static void PlayBgm(SoundPlayData music) => PlayBgm(music.cueSheetName, music.cueName);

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
