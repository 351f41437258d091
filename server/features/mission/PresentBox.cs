using Duzoru.Data.PresentBox;

namespace Server.Items;

/// What waits for the player until they take it.
sealed class PresentBox
{
    public int LastId { get; set; }
    public List<PresentBoxDataRecord> Presents { get; set; } = [];

    public PresentBoxValue Value => new() { presentNum = Presents.Count };

    public void Add(Call call, int objectType, int objectId, int number, string comment) => Presents.Add(new()
    {
        presentDataId = ++LastId,
        toUserId = call.UserId,
        objectType = objectType,
        objectId = objectId,
        num = number,
        comment = comment,
        createdTime = call.Now.DateTime,
        updatedTime = call.Now.DateTime,
    });
}
