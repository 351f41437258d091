/*
 * Shows what a guild expects of those who join: power, how often they fight, style of play, action
 * types and a comment. ShowTerms has GuildConfig turn the guild's type numbers into values and
 * words, then gives them to the setters. The setters for optional parts pass over what a view
 * lacks.
 */
using Duzoru.Config.Guild;
using Duzoru.Model.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Whom a guild looks for, wherever that is shown. A view leaves out the labels that it has no room for.</summary>
public abstract class GuildTerms : Component
{
    [Authored] Text gvgJoinValueText = null!, playStyleValueText = null!, guildCommentValueText = null!;
    [Authored(Optional = true)] Text? gvgPowerValueText;

    /// <summary>In the order of the action types' bits.</summary>
    [Authored(Optional = true)] Node[] actionTypeIconList = [];
    [Authored(Optional = true)] Node? actionTypeEmpty;

    public void SetGvgJoinValueText(string? text) => gvgJoinValueText.Write(text);
    public void SetPlayStyleValueText(string? text) => playStyleValueText.Write(text);
    public void SetGuildCommentValueText(string? text) => guildCommentValueText.WriteLines(text);
    /// <summary>
    /// A power below 1 reads 指定なし, any other is grouped and followed by 以上.
    /// </summary>
    public void SetGvgPowerValueText(int power) => gvgPowerValueText?.Write(GuildWords.Power(power));

    /// <summary>
    /// If places 0 and 2 are wanted, the first and third icons are on and the empty mark is off.
    /// Each icon is set either way, so none stays on from the guild before.
    /// </summary>
    public void SetActionTypeIconList(int SubscriptionActionType)
    {
        var wanted = GuildMasks.Actions(SubscriptionActionType);
        foreach (var (place, icon) in actionTypeIconList.Index()) icon.Active = wanted.Contains(place);
        actionTypeEmpty?.Active = wanted.Length == 0;
    }

    protected void ShowTerms(GuildDataModel guild, string comment)
    {
        SetGvgPowerValueText(GuildConfig.GetSubscriptionGvgPowerValue(guild.SubscriptionPowerType));
        SetGvgJoinValueText(GuildConfig.GetSubscriptionGvgJoinType(guild.SubscriptionGvgJoinType));
        SetPlayStyleValueText(GuildConfig.GetSubscriptionStyleType(guild.SubscriptionStyleType));
        SetActionTypeIconList(guild.SubscriptionActionType);
        SetGuildCommentValueText(comment);
    }
}
