using Duzoru.Config.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using Duzoru.View.Gacha;

namespace Duzoru.View.GuildBoxGacha;

/// <summary>The box's draw button. It has no offer behind it, and keeps the words of its template.</summary>
public sealed class GuildBoxGachaButtonView : NormalGachaButtonView
{
    public GachaType GachaType { get => Gachatype; set => Gachatype = value; }

    /// <summary>One prize for tickets, which gives it the green face.</summary>
    public void Initialize() => (RepeatCount, IsTicket) = (1, true);

    public void SetGachaButtonTicketCountText(string? text) => SetGachaButtonCrystalCountText(true, text);
}

public sealed class GuildBoxGachaTicketGachaConfirmPopupButton : BaseButton<IGuildBoxGachaEventHandler>
{
    GachaModel? gachaModel;

    public void SetGachaMstId(GachaModel gachaModel) => this.gachaModel = gachaModel;

    public override void Execute(IGuildBoxGachaEventHandler controller) => controller.OnTicketGachaConfirmPopupButtonClick(gachaModel);
}

public sealed class GuildBoxGachaTransitionButton : BaseButton<IGuildBoxGachaEventHandler>
{
    public override void Execute(IGuildBoxGachaEventHandler controller) => controller.OnClickTransitionGuildBoxGachaItemList();
}

/// <summary>The yes of the confirmation.</summary>
public sealed class GuildBoxGachaButton : BaseButton<IGuildBoxGachaEventHandler>
{
    public override void Execute(IGuildBoxGachaEventHandler controller) => controller.OnClickGachaExec();
}
