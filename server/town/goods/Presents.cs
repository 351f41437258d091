using Duzoru.Data.PresentBox;
using Server.Items;

namespace Server;

/// The caller's present box. Whatever enters it waits, has been given or has expired: nothing else becomes of a present.
sealed class Presents(Call call)
{
    const int DaysOfWaiting = 30, LinesOfHistory = 2000;

    readonly PresentBox box = call.Player.Get<PresentBox>();
    readonly DateTime now = call.Now.DateTime;

    /// The newest first.
    public IEnumerable<PresentBoxDataRecord> Waiting => Enumerable.Reverse(box.Presents).Where(Waits);

    /// The newest first.
    public IEnumerable<PresentHistoryRecord> History => Enumerable.Reverse(call.Player.Get<PresentHistory>().Lines);

    public PresentBoxValue Value => new() { presentNum = box.Presents.Count(Waits) };

    /// A bonus or a reward: it waits for thirty days, unless told otherwise.
    public void Send(Reward reward, string comment, DateTime? until = null) => Add(reward, comment, until ?? now.AddDays(DaysOfWaiting));

    /// What was bought, was traded or didn't fit: it waits for ever.
    public void Keep(Reward reward, string comment) => Add(reward, comment, until: default);

    /// Gives a present whole and tells what it was. Null if it doesn't wait, or if it stays for want of room.
    public PresentBoxDataRecord? Take(int presentDataId)
    {
        if (box.Presents.Find(present => present.presentDataId == presentDataId) is not { } taken || !Waits(taken)) return null;
        var reward = new Reward(taken.objectType, taken.objectId, taken.num);
        if (call.RoomFor(reward) < reward.Number) return null;

        box.Presents.Remove(taken);
        call.Grant(reward, taken.comment ?? "");
        taken.receivedTime = taken.updatedTime = now;
        var history = call.Player.Get<PresentHistory>().Lines;
        history.Add(new()
        {
            objectType = taken.objectType,
            objectId = taken.objectId,
            gainNum = taken.num,
            comment = taken.comment,
            receivedTime = now,
        });
        if (history.Count > LinesOfHistory) history.RemoveAt(0);
        return taken;
    }

    bool Waits(PresentBoxDataRecord present) => present.truncateDate == default || now < present.truncateDate;

    /// What has run out waits again once a clock that was ahead has been put right. So it goes only after something that ran out a whole
    /// time of waiting later: what waited together runs out within that time, however far the clock may leap.
    void ThrowAwayLapsed()
    {
        var last = box.Presents.Where(present => !Waits(present)).Max(present => (DateTime?)present.truncateDate);
        box.Presents.RemoveAll(present => !Waits(present) && present.truncateDate < last - TimeSpan.FromDays(DaysOfWaiting));
    }

    /// In parts that can fit one day, since a present is only given whole.
    void Add(Reward reward, string comment, DateTime until)
    {
        if (reward.Number <= 0) return;
        ThrowAwayLapsed();
        var most = Math.Max(Exchange.GoodsOf(reward.Type)?.Most(call, reward.Id) ?? int.MaxValue, 1);
        for (var left = reward.Number; left > 0; left -= most)
        {
            box.Presents.Add(new()
            {
                presentDataId = ++box.LastId,
                toUserId = call.UserId,
                objectType = (int)reward.Type,
                objectId = reward.Id,
                num = Math.Min(left, most),
                comment = comment,
                createdTime = now,
                updatedTime = now,
                truncateDate = until,
            });
        }
    }
}
