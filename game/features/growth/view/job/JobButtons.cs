/*
 * Buttons of the ring screens. Each passes its tap on to one call of the handler that Execute
 * receives, two of them with an id that says which art or ring was tapped.
 */
using Duzoru.EventHandler.Job;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Job;

public class ShowArtDetailPopupButton : BaseButton<IJobTopEventHandler>
{
    /// <summary>
    /// Holds 0 until SetId is called, so whoever fills the row must do that before a tap.
    /// </summary>
    int artMstId;

    public void SetId(int id) => artMstId = id;
    public override void Execute(IJobTopEventHandler controller) => controller.OnShowArtDetailPopup(artMstId);
}

public sealed class JobTopAboutButton : BaseButton<IJobTopAboutEventHandler>
{
    public override void Execute(IJobTopAboutEventHandler controller) => controller.OnClickAboutButton();
}

public sealed class SetJobButton : BaseButton<IJobRoleTypeEventHandler>
{
    [Authored] JobDetailParts detailParts = null!;

    public override void Execute(IJobRoleTypeEventHandler controller) => controller.OnSetJobButton(detailParts.JobDataId);
}

public sealed class JobStatusButton : BaseButton<IJobRoleTypeEventHandler>
{
    public override void Execute(IJobRoleTypeEventHandler controller) => controller.OnJobStatus();
}
