using System.Collections;
using Duzoru.Config;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Lets a line of a conversation appear letter by letter. Its lines are broken beforehand, so that no word jumps.</summary>
/// <param name="secondsPerLetter">Stories have a speed of their own.</param>
sealed class LineReveal(Text text, float secondsPerLetter = ConversationConfig.StoryMessageUpdateSpeed)
{
    string line = "";
    Routine? typing;
    Action? done;

    public bool IsRunning { get; private set; }

    public void Start(string words, Action whenDone)
    {
        typing?.Stop();
        line = text.Get<HyphenationTextComponent>()?.GetFormatedText(words) ?? words;
        done = whenDone;
        IsRunning = true;
        typing = text.Run(Type());
    }

    /// <summary>Shows the rest at once.</summary>
    public void Complete()
    {
        if (!IsRunning) return;
        typing!.Stop();
        Finish();
    }

    IEnumerator Type()
    {
        var ends = EndsOfLetters();
        var begun = text.World.Now;
        for (var seen = 1; seen < ends.Count; seen = 1 + (int)((text.World.Now - begun) / secondsPerLetter))
        {
            text.Content = line[..ends[seen - 1]];
            yield return null;
        }
        Finish();
    }

    void Finish()
    {
        text.Content = line;
        IsRunning = false;
        done?.Invoke();
    }

    /// <summary>Where the text can be cut: after each letter that is seen.</summary>
    List<int> EndsOfLetters()
    {
        var ends = new List<int>();
        for (var at = 0; at < line.Length;)
        {
            if (text.Markup) at = HyphenationTextComponent.SkipTags(line, at);
            if (at == line.Length) break;
            at += char.IsSurrogatePair(line, at) ? 2 : 1;
            if (line[at - 1] != '\n') ends.Add(at);
        }
        return ends;
    }
}
