using System.Collections.Frozen;
using System.Reflection;

namespace Server;

/// The functions of all features by the path they answer.
static class CallBook
{
    public delegate object? Read(Type type);

    public sealed record Entry(MethodInfo Function, AnswersAttribute Mark)
    {
        public bool Changes => Mark.Changes;

        /// Only these may be fetched by whoever knows an address: a page of any origin can have a browser do it.
        public bool IsDocument => !Changes && Function.ReturnType == typeof(Document);

        readonly (Type Type, bool MayLack)[] parameters =
            [.. Function.GetParameters().Select(p => (p.ParameterType, Completeness.MayLack(p)))];

        public object? Run(Call call, Read read) => Function.Invoke(null, BindingFlags.DoNotWrapExceptions, null,
            [.. parameters.Select(p => p.Type == typeof(Call) ? call : Completeness.Checked(read(p.Type), p.MayLack))], null);
    }

    static readonly Lazy<FrozenDictionary<string, Entry>> Entries = new(() => Find(typeof(CallBook).Assembly));

    public static IReadOnlyDictionary<string, Entry> All => Entries.Value;

    public static Entry? For(string path, ServerOptions options) =>
        Climb(path).Select(p => Entries.Value.GetValueOrDefault(p)).FirstOrDefault(e => e != null && (options.Debug || !e.Mark.Debug));

    /// A path, then the folders it lies in: "/a/b", "/a/*", "/*". Whoever names a folder means all in it that nobody names more closely.
    public static IEnumerable<string> Climb(string path)
    {
        yield return path;
        for (var end = path.LastIndexOf('/'); end >= 0; end = end == 0 ? -1 : path.LastIndexOf('/', end - 1))
            yield return $"{path[..end]}/*";
    }

    static FrozenDictionary<string, Entry> Find(Assembly assembly) => assembly.GetTypes()
        .Where(t => t is { IsAbstract: true, IsSealed: true })
        .SelectMany(t => t.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(m => m.GetCustomAttributes<AnswersAttribute>(), (m, mark) => (Function: m, Mark: mark))
        .ToFrozenDictionary(m => m.Mark.Path, m => new Entry(m.Function, m.Mark));
}
