using System.Collections;
using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>The pictures of a list's rewards: noted first, then loaded side by side and each only once.</summary>
sealed class RewardPictures(Func<Reward, Action<Sprite?>, IEnumerator> load, Func<IEnumerator, Routine> run)
{
    readonly HashSet<Reward> due = [];
    readonly Dictionary<Reward, Sprite?> loaded = [];

    public Sprite? Of(int type, int id) => loaded.GetValueOrDefault(new(type, id));

    public void Note(int type, int id)
    {
        if (!loaded.ContainsKey(new(type, id))) due.Add(new(type, id));
    }

    public IEnumerator Load(Func<Reward, bool> isWanted)
    {
        Reward[] wanted = [.. due.Where(isWanted)];
        due.ExceptWith(wanted);
        foreach (var loading in Array.ConvertAll(wanted, reward => run(load(reward, picture => loaded[reward] = picture))))
            yield return loading;
    }
}
