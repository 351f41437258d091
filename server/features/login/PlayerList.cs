namespace Server.Login;

sealed class PlayerList
{
    public int LastId { get; set; } = 1000;
    public Dictionary<string, int> ByUuid { get; set; } = [];
}
