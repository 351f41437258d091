namespace Server.Social;

static class FellowPass
{
    const int First = 50_000, Room = 40_000;

    /// The number by which a fellow lets herself be found. It never expires: she has posted it on the board.
    public static int Of(Fellow fellow) => First + fellow.Id % Room;
}
