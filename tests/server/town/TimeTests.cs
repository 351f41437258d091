/*
 * Tests what the passing of time does in a running server and across restarts: appointments fall
 * due, rows move on with the week, and changed guild slots come into force. The tests move the
 * clock with Advance or with the time given to Restart, then look at the world through Do. Steps
 * that end one second short of a moment pin down when the change happens.
 */
using Duzoru.Data.Mst;
using Server;

namespace Tests;

public class TimeTests : InTown
{
    [Fact]
    public async Task An_appointment_is_kept_once_at_its_own_time_also_across_a_restart()
    {
        await Enter();
        Do(call =>
        {
            // Appointed with the latest first, so the order of delivery can't come from the order
            // of appointing.
            call.Appoint(TimeSpan.FromDays(100), new Delivery(Reward.Gold(3), "とおく"));
            call.Appoint(TimeSpan.FromHours(1), new Delivery(Reward.Gold(2), "あとで"));
            call.Appoint(TimeSpan.FromSeconds(20), new Delivery(Reward.Gold(1), "すぐ"));
        });
        Clock.Advance(TimeSpan.FromSeconds(19));
        Assert.Empty(Delivered());
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Single(Delivered());

        await Restart(Wednesday.AddDays(1));
        await Restart(Wednesday);
        Clock.Advance(TimeSpan.FromDays(2));
        // the clock has gone back behind both
        Assert.Equal([Wednesday, Wednesday], Delivered());
        Clock.Advance(TimeSpan.FromDays(98));
        // 2 and 98 days make the hundredth day. The earlier two have left the waiting presents by
        // now.
        Assert.Equal([Wednesday.AddDays(100)], Delivered());

        DateTime[] Delivered() => Do(call => new Presents(call).Waiting.Select(present => present.createdTime).ToArray());
    }

    /// A full disk takes what is smaller than before, such as an agenda without the appointment that it didn't let her keep.
    [Fact]
    public async Task What_finds_no_room_on_the_disk_is_kept_later()
    {
        // 99,000 pieces at 99 to a present make 1000 presents, too much for the single page
        // allowed below.
        const int key = 41, mostKeys = 99, presents = 1000;
        await Enter();
        Do(call => call.Appoint(TimeSpan.FromHours(1), new Delivery(Reward.Item(key, mostKeys * presents), "")));
        Server.World.Save.Limit(pages: 1);
        Clock.Advance(TimeSpan.FromHours(2));
        Assert.Single(Log);
        Log.Clear();

        Server.World.Save.Limit(pages: 10_000);
        Assert.Equal(presents, (int)(await Visitor.Call("/api/present/get_present_data")).Payload!["presentNum"]!);
    }

    [Fact]
    public async Task A_week_turns_in_a_running_server()
    {
        await Enter();
        (DateTime Start, int Version, int Cards) Look() => Do(call => (call.Master.Row<QuestEventMstRecord>(1).startTime.Date,
            call.Master.Version(typeof(QuestEventMstRecord)), call.Master.Version(typeof(CardMstRecord))));

        var before = Look();
        // Stops one second before Monday begins, when nothing may have changed yet.
        Clock.Advance(new DateTime(2030, 1, 21) - Wednesday - TimeSpan.FromSeconds(1));
        Assert.Equal(before, Look());
        Clock.Advance(TimeSpan.FromSeconds(1));
        // The event starts 7 days later and its table has a new version, while the cards keep
        // theirs.
        Assert.Equal((before.Start.AddDays(7), before.Cards), (Look().Start, Look().Cards));
        Assert.NotEqual(before.Version, Look().Version);
    }

    /// <summary>
    /// A change at 3:30 counts on the same day. One at 4:30 leaves the former 5 slots for the 16th,
    /// and the new 3 count from the 17th.
    /// </summary>
    [Theory]
    [InlineData(3, 16, 3)]
    [InlineData(4, 16, 5)]
    [InlineData(4, 17, 3)]
    public void New_slots_count_from_the_next_matching(int hourOfChange, int day, int slots)
    {
        var guild = new Guild { Id = 1, Name = "", Slots = 3, FormerSlots = 5, SlotsChanged = new(2030, 1, 16, hourOfChange, 30, 0) };
        Assert.Equal(slots, guild.SlotsOn(new(2030, 1, day, 12, 0, 0)));
    }
}
