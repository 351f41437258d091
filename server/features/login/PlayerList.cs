using System.Globalization;
using System.Text;
using Duzoru.Data.User;

namespace Server.Login;

sealed class PlayerList
{
    /// The ids below belong to the fellows.
    public int LastId { get; set; } = 1000;
    public Dictionary<string, int> ByUuid { get; set; } = [];

    /// Null before the first.
    public static DateTime? LastVisit(World world) =>
        world.Shared<PlayerList>().ByUuid.Values.Max(id => (DateTime?)world.Player(id).Get<UserDataRecord>().lastAccessTime);

    /// The highest id is noted beside the save too: a copy that takes a damaged save's place may not know of the latest players.
    public int NextId(Call call)
    {
        var note = Path.Combine(call.Server.Options.Data, "last-id");
        if (File.Exists(note) && ushort.TryParse(File.ReadAllText(note), CultureInfo.InvariantCulture, out var given))
            LastId = Math.Max(LastId, given);
        var id = ++LastId;
        call.World.Afterwards(() => WholeFile.Write(note, Encoding.ASCII.GetBytes($"{id}")));
        return id;
    }
}
