using Duzoru.Model.QiraMember;
using Engine;

namespace Duzoru.Development.View;

/// <summary>Two drop-downs: a row of the syllabary, and a member whose name begins in it.</summary>
public sealed class MemberChoice : Component
{
    List<QiraMemberMstModel?> listed = [];

    [Authored] DropDown rows = null!, members = null!;
    [Authored(Optional = true)] bool withGraduated;

    /// <summary>A first entry that stands for nobody.</summary>
    [Authored(Optional = true)] string? nobody;

    public QiraMemberMstModel? Chosen => listed.ElementAtOrDefault(members.Value);

    Func<QiraMemberMstModel, string> label = null!;
    Action? changed;

    /// <param name="onRow">Called for the first row and for each new one; it is to call <see cref="ListRow"/>.</param>
    public void Begin(Consonant row, Func<QiraMemberMstModel, string> labelOf, Action onRow, Action onMember)
    {
        (label, changed) = (labelOf, onMember);
        rows.SetOptions(Enum.GetValues<Consonant>().Select(QiraMemberMstModelRepository.Instance.getConsonantName));
        rows.Value = (int)row;
        rows.OnChange.Add(_ => onRow());
        members.OnChange.Add(_ => changed?.Invoke());
        onRow();
    }

    /// <summary>Chooses the row's first entry, and tells nobody of that.</summary>
    public void ListRow()
    {
        var ofRow = QiraMemberMstModelRepository.Instance.GetByConsonantName((Consonant)rows.Value);
        listed = [.. ofRow.Where(member => withGraduated || !member.IsDeleted)];
        if (nobody != null) listed.Insert(0, null);
        // the drop-down would tell of every step on its way
        (var tell, changed) = (changed, null);
        members.SetOptions(listed.Select(member => member == null ? nobody! : label(member)));
        members.Value = 0;
        changed = tell;
    }
}
