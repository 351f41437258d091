using Duzoru.Controller.Common;
using Engine;
using Zephan.Social;

namespace Duzoru.Manager.Achievement;

public static class AchievementManager
{
    /// <summary>Reports all that the player has reached. Calls back once, after a failure too, without waiting for the reports.</summary>
    public static void CheckAchievementProgress(Action? onFinish) =>
        AchievementApi.CheckAchievement(BaseController.Instance?.Scene?.Name ?? "", answer =>
        {
            foreach (var reached in (answer.accomplishList ?? []).Where(static record => record.isComplete))
            {
                var id = reached.achievementId ?? "";
                ZephanSocial.ReportProgress(id, reached.progress, result => Log.Debug($"{id} 完了: {result}"));
            }
            onFinish?.Invoke();
        }, errors =>
        {
            BaseController.Instance?.OnShowErrorPopup(errors);
            onFinish?.Invoke();
        });
}
