using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Bbs.Common;

static class BbsSounds
{
    /// <summary>For controls whose sound depends on what the tap does.</summary>
    public static void Play(CommonSeType type) =>
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(type));
}
