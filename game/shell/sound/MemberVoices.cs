namespace Duzoru.View.Common;

/// <summary>What members say, by their ids and the numbers that a line has with every one of them. Silent until there is a sound manager.</summary>
static class MemberVoices
{
    public static void Load(int qiraMemberMstId) { }
    public static void Play(int qiraMemberMstId, int voice) { }
    public static void StopAll() { }
}
