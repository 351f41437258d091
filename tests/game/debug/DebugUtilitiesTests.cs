using System.Runtime.CompilerServices;
using Duzoru.Config;
using Duzoru.Data.Chat;
using Duzoru.Test.Api;
using Zephan.DebugUtilities;

namespace Tests;

public sealed class DebugUtilitiesTests : IDisposable
{
    readonly GameWorld game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Stored_preferences_and_scenes_of_developers_count_only_with_the_switch(bool isDebugged)
    {
        game.World.IsDebugged = isDebugged;
        HostSelectorDevVmManager.SetDevVm(true);
        var host = new HostSelectorConfigDefault("own") { Domain = "localhost" };
        Assert.Equal((isDebugged, isDebugged, !isDebugged),
            (HostSelectorDevVmManager.IsDevVm(), host.Domain != "own", DebugScenes.IsClosed("Top")));
        Assert.False(DebugScenes.IsClosed("MyPage"));
    }

    [Fact]
    public void The_stores_give_back_what_they_were_given_and_nothing_for_what_is_absent()
    {
        var (table, files) = (DataStore.Instance, LocalStorageManager.Instance);
        table.SetModel("words");
        Assert.Equal("words", table.Get("System.String"));
        Assert.Throws<InvalidCastException>(() => table.GetModel<Uri>("System.String"));
        table.DeleteModel<string>();
        Assert.Null(table.GetModel<string>());

        Assert.Null(files.Load<HostGroupsRes>("new/hosts"));
        files.Save("new/hosts", new HostGroupsRes { env = "local", hosts = ["a", "b"] });
        Assert.Equal(["a", "b"], files.Load<HostGroupsRes>("new/hosts")!.GetHosts());
    }

    [Fact]
    public void Only_what_was_collected_without_being_disposed_is_a_drain()
    {
        RegisterTwo();
        GC.Collect();
        game.Frames(12);
        Assert.Equal(typeof(MemoryStream), Assert.Single(DebugDisposables.drains).type);
    }

    [Fact]
    public void Typed_lists_are_read_whole_or_not_at_all()
    {
        Assert.Equal([1, -2], (int[])TypedArgument.Read(typeof(int[]), "1, -2")!);
        Assert.Equal("12:30 に", ((FixedMessage[])TypedArgument.Read(typeof(FixedMessage[]), "1:はい,2:12:30 に")!)[1].fixedMessage);
        Assert.Null(TypedArgument.Read(typeof(int[]), "1,x"));
        Assert.Null(TypedArgument.Read(typeof(int), "99999999999"));
        Assert.Null(TypedArgument.Read(typeof(FixedMessage[]), "はい"));
    }

    // in a frame of its own, so that nothing holds them afterwards
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void RegisterTwo()
    {
        var disposed = new StringWriter();
        DebugDisposables.Register(disposed);
        DebugDisposables.Register(new MemoryStream());
        DebugDisposables.Disposed(disposed);
    }
}
