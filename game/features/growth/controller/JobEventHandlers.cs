/*
 * Carries presses from the ring views to JobController and the two screens built on it.
 */
namespace Duzoru.EventHandler.Job;

public interface IJobTopEventHandler
{
    void OnShowArtDetailPopup(int artMstId);
}

public interface IJobTopAboutEventHandler
{
    void OnClickAboutButton();
}

public interface IJobRoleTypeEventHandler
{
    void OnSetJobButton(int jobDataId);
    void OnJobStatus();
}
