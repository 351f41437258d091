/*
 * Passes taps of the guild search and of an invitation to their handlers, and colours the chips of
 * the conditions. The name search and the refusal send what their setters stored last, while the
 * reset carries no data. GuildConditionSearchPartsButton stands apart from these: it follows its
 * Toggle and calls no handler.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

public sealed class GuildNameSearchButton : SearchingButton<IGuildNameSearchViewClickEventHandler>
{
    string? guildName;

    public void SetGuildName(string? name) => guildName = name;
    protected override void Search(IGuildNameSearchViewClickEventHandler controller) => controller.OnClickGuildNameSearch(guildName);
}

public sealed class GuildSearchResetButton : BaseButton<IGuildSearchResetEventHandler>
{
    public override void Execute(IGuildSearchResetEventHandler controller) => controller.OnClickReset();
}

public sealed class GuildInvitationDenyButton : BaseButton<IGuildInvitationDenyEventHandler>
{
    GuildDataModel? guildDataModel;
    RecommendedGuildParts? recommendedGuildParts;

    /// <summary>
    /// The tile travels with the guild, so that the handler knows which tile the refusal came from.
    /// Either may be null and is passed on as it is.
    /// </summary>
    public void SetGuildDataId(GuildDataModel? guild, RecommendedGuildParts? tile) =>
        (guildDataModel, recommendedGuildParts) = (guild, tile);
    public override void Execute(IGuildInvitationDenyEventHandler controller) =>
        controller.OnClickInvitationDeny(guildDataModel, recommendedGuildParts);
}

/// <summary>Gives a chip's word the colour of its state.</summary>
public sealed class GuildConditionSearchPartsButton : Component
{
    [Authored] Toggle toggle = null!;
    [Authored] Text label = null!;
    [Authored] Color whileOn, whileOff;

    protected override void OnCreated()
    {
        toggle.OnChange.Add(Tint);
        // Called once by hand, because the label would otherwise keep its earlier colour until the
        // toggle first changes.
        Tint(toggle.On);
    }

    void Tint(bool isOn) => label.Color = isOn ? whileOn : whileOff;
}
