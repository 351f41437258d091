using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using Duzoru.Config.Job;
using Duzoru.Data.User;
using Duzoru.Net.Socket.Battle;
using Engine;
using Server;

namespace Tests;

public class BorderTests
{
    /// Client and server share a process. The server makes, reads and fills the client's records; anything more would
    /// let one side's state leak into the other.
    [Fact]
    public unsafe void The_server_uses_the_clients_records_as_plain_data()
    {
        var server = typeof(LocalServer).Assembly;
        Assert.True(server.TryGetRawMetadata(out var start, out var length));
        var metadata = new MetadataReader(start, length);
        var used = metadata.MemberReferences.Select(m => Resolve(server.ManifestModule, m)).OfType<MemberInfo>().ToArray();
        var client = typeof(UserDataRecord).Assembly;
        Assert.Contains(used, m => m.DeclaringType!.Assembly == client);
        Assert.All(used.Where(m => m.DeclaringType!.Assembly == client), m => Assert.True(IsPlain(m), $"{m.DeclaringType}.{m.Name}"));
        // of the engine only what reads and names files: it has no state that could leak
        Type[] readers =
        [
            typeof(PictureRecipe), typeof(PictureFrame), typeof(SoundFolder), typeof(SoundFiles), typeof(SheetText), typeof(Checksum),
            typeof(HashedName),
        ];
        // and what keeps both to one seed and one clock
        Type[] pace = [typeof(Engine.Dice), typeof(Outside), typeof(Errand), typeof(Passage)];
        var ofEngine = used.Select(m => m.DeclaringType!).Where(t => t.Assembly == typeof(SoundFolder).Assembly);
        Assert.Empty(ofEngine.Except([.. readers, .. pace]));
    }

    static bool IsPlain(MemberInfo member) => member switch
    {
        // the order of a packed record's fields is part of its form on the wire
        _ when member.DeclaringType == typeof(PackedLayout) => true,
        // a rule that both go by, and that remembers nothing
        _ when member == ((Delegate)JobConfig.RoleOf).Method => true,
        ConstructorInfo made => made.GetParameters().Length == 0,
        MethodInfo { IsStatic: false } accessor =>
            accessor.DeclaringType!.GetProperties().Any(p => p.CanWrite && (p.GetMethod == accessor || p.SetMethod == accessor)),
        _ => false,
    };

    /// Members of generic types that this module fills in itself can't be looked up alone; none of the records is generic.
    static MemberInfo? Resolve(Module module, MemberReferenceHandle handle)
    {
        try
        {
            return module.ResolveMember(MetadataTokens.GetToken(handle));
        }
        catch (ArgumentException)
        {
            return null;
        }
    }
}
