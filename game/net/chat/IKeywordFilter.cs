namespace HarkinGameLib.KeywordFilter
{
    /// <summary>What the filter says of a text: forbidden, doubtful, good, or that it can't say.</summary>
    public enum Result { BLACK = 0, GRAY = 1, OK = 2, ERROR = 3 }
}

namespace Zephan.Chat
{
    /// <summary>Judges what players write before others read it.</summary>
    public interface IKeywordFilter
    {
        /// <summary>Answers false, and never calls back, while filtering is restricted.</summary>
        bool Filter(string targetString, Action<HarkinGameLib.KeywordFilter.Result> onComplete);
    }
}
