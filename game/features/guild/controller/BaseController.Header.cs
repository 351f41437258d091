using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Guild;
using Duzoru.Model.User;
using Duzoru.View.Common.Header;
using LumoCommon.Core.Extension;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    /// <summary>Fills the header with what is known, and again when the guild had to be asked for.</summary>
    public IEnumerator AsyncUpdateHeader()
    {
        if (!IsViewHeader || HeaderCanvas.Instance is not { } header) yield break;
        var (guild, since) = GuildDataModelRepository.Instance.GetOwnFromCache();
        var user = UserModelRepository.Instance.GetOwn();
        header.SetupViews(user, guild);
        if (user == null || !IsGuildOutdated(guild, since)) yield break;

        yield return GuildDataModelRepository.Instance.GetGuildDataModel(told => guild = told, told => user = told, OnShowErrorPopup,
            isSetKvs: false, isBackgroundConnection: true);
        header.SetupViews(user, guild);
    }

    /// <summary>Guilds change over night, with the day's matching. The home looks more often.</summary>
    bool IsGuildOutdated(GuildDataModel? guild, DateTime since)
    {
        if (SceneName == nameof(SceneType.MyPage) && guild?.IsReductionTimeGetGiuldData() != true) return true;
        var matched = LoadedConfig.MainMatchingTimeTable.endTime.OfToday();
        return since < matched && matched < ServerTime.Now;
    }
}
