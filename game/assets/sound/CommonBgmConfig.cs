/*
 * Names the shared music; its sheet has "bgm" in its name, by which SoundManager knows music from
 * effects.
 */
using LumoCommon.Manager.Sound;

namespace Duzoru.Config;

public interface ICommonBgmConfig
{
    SoundPlayData BgmCommon => new("login/bgm_common", "bgm_common_001");
    SoundPlayData BgmGvgResult => new("login/bgm_common", "bgm_common_005");
    SoundPlayData BgmWorldIntroduction => new("login/bgm_common", "bgm_common_006");
}

public class CommonBgmConfig : ICommonBgmConfig;
