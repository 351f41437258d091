using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using Duzoru.Data.Mst;
using Engine;
using LumoCommon.Data.Mst;
using LumoCommon.Manager.ResourceFile;

namespace Server.Download;

/// The loose files that clients keep, and their table with what each hashes to: films and all sounds, those of a
/// card to be fetched with it.
sealed class ResourceFiles
{
    /// Those that screens play by themselves: how guilds fight, and the festival's opening.
    static readonly string[] Films = ["movie/login/gvg_movie.film", "movie/login/festival.film"];

    readonly string films;
    readonly SoundFolder sounds;
    readonly Lazy<OrderedDictionary<string, (ResourceFileType Type, byte[]? Content)>> files;
    readonly Lazy<List<ResourceFileMstRecord>> rows;

    public ResourceFiles(ServerOptions options, Master master)
    {
        films = Path.Combine(options.Content, "films");
        sounds = new(Path.Combine(options.Content, "sounds"));
        files = new(() => Directory.Exists(Path.Combine(options.Content, "sounds"))
            ? new(Names(master).Select(file => KeyValuePair.Create(file.Name, (file.Type, Read(file.Name))))) : []);
        rows = new(() => [.. files.Value.Select(Row)]);
    }

    public List<ResourceFileMstRecord> Rows => rows.Value;

    /// Changes with the content of any file.
    public int Version => BinaryPrimitives.ReadInt32BigEndian(SHA256.HashData(Encoding.UTF8.GetBytes(
        string.Join('\n', Rows.Select(row => $"{row.resourceName} {row.androidHash}"))))) & int.MaxValue;

    /// Puts all that a login would fetch into a client's folder.
    public void CopyTo(string folder)
    {
        foreach (var (name, (type, content)) in files.Value)
            if (type == ResourceFileType.Login && content != null) Write(Path.Combine(folder, name), content);

        static void Write(string file, byte[] content)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, content);
        }
    }

    /// Only what the table names. Anybody may ask, a path can lead to files that aren't the game's, and of copies there is no end.
    public byte[]? Find(string name) => files.Value.GetValueOrDefault(name).Content;

    byte[]? Read(string name)
    {
        if (!Films.Contains(name)) return SoundFiles.Read(sounds, name);
        var film = Path.Combine(films, Path.GetFileName(name));
        return File.Exists(film) ? File.ReadAllBytes(film) : null;
    }

    IEnumerable<(string Name, ResourceFileType Type)> Names(Master master)
    {
        foreach (var name in sounds.Names)
        {
            yield return (SoundFiles.SheetOf(name), ResourceFileType.Login);
            if (sounds.Find(name)?.Music != null) yield return (SoundFiles.MusicOf(name), ResourceFileType.Login);
        }
        yield return (SoundFiles.Settings, ResourceFileType.Login);
        foreach (var film in Films) yield return (film, ResourceFileType.Login);
        foreach (var card in master.Rows<CardMstRecord>().Where(card => card.qira > 0))
            yield return (SoundFiles.SheetOf($"card/card_{card.id:D6}"), ResourceFileType.Card);
    }

    static ResourceFileMstRecord Row(KeyValuePair<string, (ResourceFileType Type, byte[]? Content)> file, int index)
    {
        var hash = file.Value.Content is { } content ? Convert.ToHexStringLower(MD5.HashData(content)) : "";
        return new()
        {
            resourceFileMstId = index + 1,
            resourceName = file.Key,
            androidHash = hash,
            iosHash = hash,
            type = (int)file.Value.Type,
        };
    }
}
