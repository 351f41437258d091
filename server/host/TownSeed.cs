using System.Globalization;
using System.Text;

namespace Server;

/// The seed of the first start on a data folder. Dice get a new one at every start, but what must be the same whenever it is asked,
/// such as the order of a guild's box, goes by this.
static class TownSeed
{
    public static int In(string folder, int first)
    {
        var path = Path.Combine(folder, "seed.txt");
        if (File.Exists(path) && int.TryParse(File.ReadAllText(path), CultureInfo.InvariantCulture, out var kept)) return kept;
        WholeFile.Write(path, Encoding.ASCII.GetBytes(first.ToString(CultureInfo.InvariantCulture)));
        return first;
    }
}
