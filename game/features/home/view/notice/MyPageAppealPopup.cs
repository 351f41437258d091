/*
 * Fills an appeal poster from the model found by its id: title, body, an optional end time and a
 * button to another scene. Show stores the model before it calls the base Show, because DoShow
 * reads Picture, which is built from it. An id without a model still opens the poster, with its
 * authored texts and no picture.
 */
using System.Globalization;
using Duzoru.Controller.Gacha;
using Duzoru.Model.Appeal;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.MyPage;

public sealed class MyPageAppealPopup : PosterPopup
{
    public sealed record InitialData(int appealMstId);

    const string AttributionToken = "k7ap3l", Weekdays = "日月火水木金土";

    [Authored] Node timePeriodParts = null!;
    [Authored] Text timePeriodText = null!, descriptionText = null!;

    AppealModel? appealModel;

    protected override (string? Bundle, string? Name)? Picture =>
        appealModel == null ? null : (appealModel.AssetBundleName, appealModel.ResourceName);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData initialData) return;
        appealModel = AppealModelRepository.Instance.FindByAppealMstId(initialData.appealMstId);
        if (appealModel != null) Fill(appealModel);
        Show(container, action);
    }

    void Fill(AppealModel appeal)
    {
        titleText.Content = appeal.Title ?? "";
        descriptionText.Content = appeal.Body ?? "";
        // A default end time counts as none: the period parts and the button then keep their
        // authored state and place.
        if (appeal.EventEndTime is var end && end != default)
        {
            timePeriodParts.Active = true;
            // DayOfWeek starts with Sunday as 0, so it indexes Weekdays directly: a Wednesday is 3
            // and gives 水.
            timePeriodText.Content = end.ToString($"yyyy/MM/dd({Weekdays[(int)end.DayOfWeek]})HH:mmまで", CultureInfo.InvariantCulture);
            var button = transitionButton.Node.Area!;
            button.AnchoredPosition = button.AnchoredPosition with { Y = transitionButtonPosWhenShowEventEndTime };
        }
        // Body text and button exclude each other: the text shows only for an appeal that names no
        // scene.
        descriptionText.Node.Active = string.IsNullOrEmpty(appeal.TransitionSceneName);
        if (appeal.TransitionSceneName is not { Length: > 0 } scene) return;
        LeadTo(scene, scene == nameof(SceneType.GachaEvent) ? new GachaEventController.InitialData(appeal.ObjectId) : null);
        transitionButton.SetAttributionToken(AttributionToken);
    }
}
