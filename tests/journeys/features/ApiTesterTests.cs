/*
 * Invokes the methods of the API catalogue by reflection while a stepped game shows the ApiTester
 * scene. RunNext is called before each frame and takes one method from the queue every fifth
 * frame, so the steps must last long enough to empty it.
 */
using System.Reflection;
using App;
using Duzoru.Test.Api;
using Engine;

namespace Tests;

[Collection(nameof(ApiTesterTests)), CollectionDefinition(nameof(ApiTesterTests), DisableParallelization = true)]
public sealed class ApiTesterTests
{
    /// <summary>A call that the server doesn't know, or a wrapper that needs its callback, logs an error and so fails the steps.</summary>
    [Fact]
    public async Task Every_method_of_the_catalogue_reaches_a_call_that_the_server_knows()
    {
        var left = new Queue<MethodInfo>(ApiTestAttribute.FindAll().SelectMany(static category => category));
        var file = Path.GetTempFileName();
        try
        {
            await File.WriteAllTextAsync(file, "wait scene ApiTester\nadvance 30", TestContext.Current.CancellationToken);
            var options = Options.Read(["--show", "ApiTester", "--player", "veteran", "--steps", file]);
            await Watched.Play(options, RunNext);
        }
        finally { File.Delete(file); }
        Assert.Empty(left);

        void RunNext(World world)
        {
            // TryDequeue stands last, so that no method is taken from the queue in a frame that
            // can't call it.
            if (world.Frame % 5 != 0 || world.Find<CategorySelectButton>() == null || !left.TryDequeue(out var method)) return;
            var types = method.GetParameters().Select(static parameter => parameter.ParameterType);
            method.Invoke(null, [.. types.Select(static type => Samples.Select(text => TypedArgument.Read(type, text)).First(IsRead))]);
        }
    }

    /// <summary>
    /// Tried in this order for each parameter: the first that can be read as its type is passed,
    /// and First throws if none can.
    /// </summary>
    static string[] Samples => ["1", "true", "1:よろしく"];

    static bool IsRead(object? value) => value != null;
}
