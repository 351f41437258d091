using System.IO.Compression;
using Engine;

namespace LumoCommon.AssetBundles;

/// <summary>The drawings of a bundle that holds them, unpacked beside it once.</summary>
sealed class DrawingsFolder
{
    public DrawingsFolder(string bundle)
    {
        var folder = Path.ChangeExtension(bundle, null);
        if (!Directory.Exists(folder))
        {
            // a game that is killed meanwhile leaves no half folder
            var beside = $"{folder}.{Guid.NewGuid():N}";
            ZipFile.ExtractToDirectory(bundle, beside);
            Directory.Move(beside, folder);
        }
        Pictures = new PictureStore(folder, Log.Warning);
    }

    public PictureStore Pictures { get; }
}
