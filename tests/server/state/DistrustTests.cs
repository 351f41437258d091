/*
 * Sends absurd requests to the calls in CallBook.All and accepts only an answer or a Refusal. The
 * test chooses pools of numbers, Absurd builds a request from them by reflection, and FaultOf runs
 * it inside World.Run and describes what went wrong. That run ends in an exception each time, so
 * nothing may stay behind, which the save's seal proves at the end.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using Server;

namespace Tests;

/// Walks every call that the server knows, also those still to come, with requests that no screen would send.
public sealed class DistrustTests : InTown
{
    const int MixedRequests = 16;

    /// <summary>
    /// Thrown after a good answer to make World.Run undo it. Being private to this class, it can't
    /// be mistaken for a fault of the server.
    /// </summary>
    sealed class TakenBack : Exception;

    [Theory]
    [InlineData(AccountKind.Newcomer)]
    [InlineData(AccountKind.Leader)]
    public async Task Absurd_requests_are_answered_or_refused_and_a_refusal_changes_nothing(AccountKind player)
    {
        await Enter(player, debug: true);
        int[] numbers = [0, -1, 1, 2, 101, int.MaxValue, int.MinValue, Visitor.UserId, Do(call => call.Fellows.First().User.userId)];
        var seal = Server.World.Save.Seal;
        var faults = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (path, entry) in CallBook.All)
        {
            var dice = Engine.Dice.Fixed(path, 0);
            // Nine pools of a single number, then 16 times the whole set. With the empty pool put
            // in front, which makes a null request, a call that asks for something is tried 26
            // times, and one that asks for nothing just once.
            var pools = numbers.Select(number => new[] { number }).Concat(Enumerable.Repeat(numbers, MixedRequests));
            var asks = entry.Function.GetParameters().Any(parameter => parameter.ParameterType != typeof(Call));
            foreach (var pool in pools.Take(asks ? int.MaxValue : 0).Prepend([]))
                if (FaultOf(path, entry, type => pool.Length == 0 ? null : Absurd(type, pool, dice, 0)) is { } fault) faults[path] = fault;
        }
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults.Select(fault => $"{fault.Key} {fault.Value}")));
        Do(_ => { });
        Assert.Equal(seal, Server.World.Save.Seal);
    }

    /// What was answered is taken back too, so that each request meets the same world.
    string? FaultOf(string path, CallBook.Entry entry, CallBook.Read make)
    {
        // Kept outside the run so that the report can show what was sent; it stays null if the
        // fault came before a request was made.
        object? request = null;
        var call = new Call(Server, path, Server.Sessions.Find(Visitor.SessionId), Visitor.Uuid) { Room = Server.Relay.Room("nowhere") };
        try
        {
            Server.World.Run(() =>
            {
                // Packing belongs to the trial, since an answer that can't be written is a fault
                // too. Documents are not packed.
                if (entry.Run(call, type => request = make(type)) is { } answer and not Document) Packer.Pack(answer);
                // A failed assertion is neither TakenBack nor Refusal, so it is reported like a
                // crash. A missing user fails the pattern as well.
                Assert.True(call.User is { money: >= 0, stamina: >= 0 }, "she is left with less than nothing");
                throw new TakenBack();
            });
        }
        catch (Exception fault) when (fault is not (TakenBack or Refusal))
        {
            var asked = WireText.Write(request);
            var place = fault.StackTrace?.Split('\n').FirstOrDefault(line => line.Contains("/server/", StringComparison.Ordinal));
            return $"with {asked[..Math.Min(asked.Length, 160)]}: {fault.GetType().Name} {fault.Message}{place}";
        }
        catch (Exception expected) when (expected is TakenBack or Refusal)
        {
        }
        return null;
    }

    static object? Absurd(Type type, int[] numbers, Random dice, int depth)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        var number = numbers[dice.Next(numbers.Length)];
        // The request itself is never null here. Deeper references are null one time in eight, and
        // always below depth 4, which ends types that contain themselves.
        if (depth > 0 && !type.IsValueType && (depth > 4 || dice.Next(8) == 0)) return null;
        if (type == typeof(string)) return new[] { "", " ", $"{number}", "../<b>'{0}", new string('あ', 5000) }[dice.Next(5)];
        if (type == typeof(bool)) return dice.Next(2) == 0;
        if (type == typeof(DateTime)) return number <= 0 ? default : DateTime.UnixEpoch.AddSeconds(number);
        if (type.IsEnum) return Enum.ToObject(type, number);
        if (type == typeof(int)) return number;
        // The mask leaves 0 to 127, which fits even an sbyte: -1 becomes 127 and int.MinValue
        // becomes 0.
        if (type.IsPrimitive) return Convert.ChangeType(number & 127, type, System.Globalization.CultureInfo.InvariantCulture);
        // Must come before the test for System types, which would turn a List into null.
        if (type.IsAssignableTo(typeof(IList))) return AbsurdList(type, dice.Next(4), item => Absurd(item, numbers, dice, depth + 1));
        if (type.IsAbstract || type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true) return null;

        // No constructor runs, so types that demand arguments can be made too; what has no setter
        // keeps its default.
        var record = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var member in type.GetProperties().Where(member => member.CanWrite))
            member.SetValue(record, Absurd(member.PropertyType, numbers, dice, depth + 1));
        return record;
    }

    static object AbsurdList(Type type, int length, Func<Type, object?> make)
    {
        var item = type.GetElementType() ?? type.GetGenericArguments()[0];
        var array = Array.CreateInstance(item, length);
        for (var i = 0; i < length; i++) array.SetValue(make(item), i);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }
}
