using System.Collections;
using Engine;
using LumoCommon.Config;
using Zephan;
using Zephan.FileManager;
using Zephan.Http;

namespace LumoCommon.Manager.ResourceFile;

/// <summary>Keeps the loose files of the game, such as its sounds, as the server has them: by their MD5.</summary>
public sealed class ResourceFileManager : ZephanSingleton<ResourceFileManager>
{
    // a folder of its own, which can be cleared without taking the player's data along
    const string Folder = "resource-files";

    public string RemotePathBase => DefaultContainer.Resolve<IResourceFileConfig>().remoteUrl + "Android/";
    public string LocalPathBase => FileManager.GetPersistentDataPath(Folder) + "/";

    /// <summary>
    /// Names come from the server: one that leads out of the folder is refused with an <see cref="UnauthorizedAccessException"/>.
    /// </summary>
    public string GetLocalPath(string resourceName) => FileManager.Below(LocalPathBase, resourceName);

    public bool IsExist(string resourceName)
    {
        try { return File.Exists(GetLocalPath(resourceName)); }
        catch (UnauthorizedAccessException) { return false; }
    }

    public bool IsExist(ResourceFileMstModel model) => IsExist(model.ResourceFileName);

    public string? GetHash(string resourceName) => FileManager.GetHash(GetLocalPath(resourceName));

    /// <summary>A file without a hash is never fetched.</summary>
    public bool IsRequireDownload(ResourceFileMstModel model) => IsRequireDownload(model, LocalPathBase);

    [Spare] public ResourceFileMstModel? GetRequireDownloadModel(ResourceFileMstModel model) => IsRequireDownload(model) ? model : null;

    /// <summary>Finds those that must be fetched, one after another on another thread.</summary>
    /// <param name="onProgress">How many have been looked at.</param>
    public IEnumerator FilterByRequireDownload(IReadOnlyCollection<ResourceFileMstModel> models, Action<int>? onProgress,
        Action<IReadOnlyList<ResourceFileMstModel>> onComplete)
    {
        var outdated = new List<ResourceFileMstModel>();
        var (root, done) = (LocalPathBase, 0);
        var check = World.Current.Outside.Run("the check of files", () =>
        {
            foreach (var model in models)
            {
                if (IsRequireDownload(model, root)) outdated.Add(model);
                Interlocked.Increment(ref done);
            }
        });
        while (!check.IsCompleted)
        {
            onProgress?.Invoke(Volatile.Read(ref done));
            yield return null;
        }
        onProgress?.Invoke(done);
        onComplete(outdated);
    }

    /// <summary>Fetches files, one at a time.</summary>
    /// <param name="onProgress">How many have ended, well or badly.</param>
    /// <param name="onError">Always called at the end, with a message for each file that didn't come.</param>
    public IEnumerator Load(IReadOnlyCollection<ResourceFileMstModel> models, Action<int>? onProgress,
        Action<IReadOnlyList<string>> onError)
    {
        var errors = new List<string>();
        var done = 0;
        foreach (var model in models)
        {
            var before = done;
            LoadSingle(model, _ => done++, (_, message) =>
            {
                errors.Add(message);
                done++;
            });
            yield return Wait.Until(() => done > before);
            onProgress?.Invoke(done);
        }
        onError(errors);
    }

    /// <summary>A file with other content than its hash promises counts as failed, and the one before it stays.</summary>
    public void LoadSingle(ResourceFileMstModel model, Action<ResourceFileMstModel>? onSuccess,
        Action<ResourceFileMstModel, string>? onError)
    {
        string path;
        try { path = GetLocalPath(model.ResourceFileName); }
        catch (UnauthorizedAccessException refused)
        {
            onError?.Invoke(model, refused.Message);
            return;
        }
        new DownloadConnection($"{RemotePathBase}{model.ResourceFileName}?hash={model.AndroidHash}", path, part => IsRight(model, part))
            .SetEventHandlers(
                onFinish: _ => onSuccess?.Invoke(model),
                onError: error => onError?.Invoke(model, error.Message),
                onCancel: () => onError?.Invoke(model, "cancelled"),
                onProgress: null)
            .Start();
    }

    // a file that can't be read is fetched anew
    static bool IsRequireDownload(ResourceFileMstModel model, string root)
    {
        if (string.IsNullOrEmpty(model.Hash)) return false;
        try { return FileManager.Below(root, model.ResourceFileName) is var path && !(File.Exists(path) && IsRight(model, path)); }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { return true; }
    }

    static bool IsRight(ResourceFileMstModel model, string path) =>
        string.IsNullOrEmpty(model.Hash) || string.Equals(FileManager.GetHash(path), model.Hash, StringComparison.OrdinalIgnoreCase);
}
