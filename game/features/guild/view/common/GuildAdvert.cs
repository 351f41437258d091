using Duzoru.Config.Guild;
using Duzoru.Model.Guild;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Guild;

/// <summary>A guild as it is put to somebody who might join: with its recruiting comment, and a way to its top.</summary>
public abstract class GuildAdvert : GuildFacts
{
    [Authored] protected Image cardImage = null!;
    [Authored] Text guildFavoriteValueText = null!;
    [Authored] CoachPortrait favorite = null!;
    [Authored] GuildTransitionButton guildDetailButton = null!;

    public void SetGuildFavoriteValueText(string? name) => guildFavoriteValueText.Write(name);
    public void SetGvgTimeValueText(string? text) => gvgTimeValueText.Write(text);
    public void SetParameterGuildDetailButton(int guildDataId, SceneType sceneType) =>
        guildDetailButton.SetGuildInfo(guildDataId, sceneType);

    public void SetGvgTimeTypeValueText(string? start1, string? start2) =>
        gvgTimeValueText.Write(start1 == null || start2 == null ? null : $"{start1}/{start2}", "バトル時間の設定がされていない");

    /// <param name="slots">Today's or tomorrow's.</param>
    public virtual void Show(GuildDataModel guild, int slots)
    {
        ShowFacts(guild, guild.SubscriptionComment);
        SetParameterGuildDetailButton(guild.GuildDataId, SceneType.GuildTop);
        if (GuildConfig.GetGuildSettingGvgTimeList(slots) is [var start1, _, var start2, ..]) SetGvgTimeTypeValueText(start1, start2);
        else
        {
            Log.Warning("ギルドのGvG設定時間とyamlの設定時間がずれているため正しく表示できません");
            SetGvgTimeValueText("-");
        }
        // the view is used again for other guilds, so nothing of the one before may stay
        var member = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(guild.FavoriteQiraMember);
        SetGuildFavoriteValueText(member?.Name ?? "");
        favorite.Show(0, member?.QiraMemberMstId ?? 0);
    }
}
