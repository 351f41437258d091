/*
 * Gives the quest tests typed answers to HTTP calls, and a way to clear a stage without fighting
 * its battle.
 */
using MessagePack;
using Server;
using Server.Quest;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Tests;

public abstract class InQuests : InTown
{
    protected Task<GetStageListRes> Stages(int questAreaMstId) => Ask<GetStageListRes>(GetStageListUrl, new { questAreaMstId });

    protected async Task<T> Ask<T>(string path, object? request = null)
    {
        var reply = await Visitor.Call(path, request);
        Assert.True(reply.Payload != null, $"{path}: {reply.Error}");
        // The JSON goes through MessagePack into the client's own type, so an answer which that
        // type can't read fails here.
        return (T)Unpacker.Unpack(MessagePackSerializer.ConvertFromJson(reply.Payload.ToJsonString()), typeof(T))!;
    }

    /// Begins a stage as the battle would, well rested, and wins it.
    protected void Clear(int stageId) => Do(call =>
    {
        // Entering costs stamina, so a long row of clears would be refused without this.
        new Stamina(call).Fill();
        new Quests(call).RecordClear(new Admission(call).Enter(stageId, power: 0).Stage);
    });
}
