using System.Buffers;
using System.Collections.Frozen;
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// After a clock that was ahead has been put right, the save holds dates that are still to come. Until then no stamina would come back,
/// no offer begin anew and nobody say a word. So whatever claims to have been later becomes now, in all features at once, as soon as the
/// player has said that the clock is right.
static class Redating
{
    /// "2030-01-16T15:00:00", perhaps with fractions.
    const int ShortestDate = 19;

    /// When something ends. It is moved along if its beginning, which stands beside it, was in the future too.
    static readonly FrozenSet<string> Ends =
        ["End", "endTime", "endDate", "Until", "PausedUntil", "BroughtInUntil", "endPenaltyTime"];

    /// Dates that name a day and don't say when something was. Nor do the crystals that were bought come back to now: the shop would have
    /// more of them when that day comes again. Presents keep their term: the clock may be behind after all, and then they would be lost.
    static readonly FrozenSet<string> Names = ["Day", "Start", "Period", "Moves", "truncateDate"];

    /// All at once or nothing, and not without a copy of how it was.
    public static void Run(World world, DateTime now)
    {
        world.KeepForGood("clock");
        world.Rewrite((key, part) => key.Owner == AnswerBook.Owner ? null
            : key.Name == typeof(Agenda).FullName ? Agenda.Redate(part, now) : Redate(part, now));
    }

    /// Null where all stays as it is.
    public static byte[]? Redate(byte[] part, DateTime now)
    {
        if (!HoldsLater(part, now)) return null;
        var content = JsonNode.Parse(part)!;
        if (!Redate(content, now)) return null;
        var text = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(text, new() { Encoder = PartForm.Lenient.Encoder })) content.WriteTo(writer);
        return text.WrittenSpan.ToArray();
    }

    /// A part is read through much faster than it is taken apart, and most know no later date.
    static bool HoldsLater(byte[] part, DateTime now)
    {
        var limit = Encoding.ASCII.GetBytes(now.ToString("s", CultureInfo.InvariantCulture));
        var reader = new Utf8JsonReader(part);
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.String && reader.ValueSpan is { Length: >= ShortestDate } text && text[10] == 'T'
                && text.SequenceCompareTo(limit) > 0) return true;
        }
        return false;
    }

    static bool Redate(JsonNode? node, DateTime now) => node switch
    {
        JsonObject members => RedateMembers(members, now),
        JsonArray list => list.Count(one => Redate(one, now)) > 0,
        _ => false,
    };

    static bool RedateMembers(JsonObject members, DateTime now)
    {
        var known = members.Where(member => !Names.Contains(member.Key)).ToList();
        var later = known.Select(member => (Name: member.Key, Date: DateIn(member.Value)))
            .Where(member => member.Date > now && member.Date != Calendar.Never).ToLookup(member => Ends.Contains(member.Name));
        var ahead = later[false].Max(member => member.Date) - now;
        foreach (var (name, _) in later[false]) members[name] = now;
        if (ahead != null) foreach (var (name, end) in later[true]) members[name] = end - ahead;
        return known.Count(member => Redate(member.Value, now)) > 0 || ahead != null;
    }

    static DateTime? DateIn(JsonNode? node) =>
        node is JsonValue value && value.TryGetValue<string>(out var text) && text is { Length: >= ShortestDate } && text[10] == 'T'
            && value.TryGetValue<DateTime>(out var date) ? date : null;
}
