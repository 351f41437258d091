/*
 * Loads ring pictures for the job screens: both overloads take bundle and resource names from the
 * model and hand the callback to Pictures.
 */
using System.Collections;
using Duzoru.Model.Job;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Job;

public sealed class JobAssetLoader : ZephanSingleton<JobAssetLoader>
{
    public IEnumerator LoadJobSprite(JobMstModel job, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(job.JobAssetBundleName, job.JobResourceName, callback);

    public IEnumerator LoadJobSprite(JobModel job, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(job.AssetBundleName, job.ResourceName, callback);
}
