using System.Reflection;

namespace Duzoru.Test.Api;

/// <summary>Puts a method of <see cref="ApiTester"/> on the tester's screen.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ApiTestAttribute(string category, params string[] args) : Attribute
{
    public string category { get; } = category;
    public IReadOnlyList<string> args { get; } = args;

    /// <summary>By category, all in the order in which they are written.</summary>
    public static ILookup<string, MethodInfo> FindAll() => typeof(ApiTester).GetMethods()
        .Where(static method => method.IsDefined(typeof(ApiTestAttribute)))
        .OrderBy(static method => method.MetadataToken)
        .ToLookup(static method => method.GetCustomAttribute<ApiTestAttribute>()!.category);
}
