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

    /// <param name="onChange">Called once for each new row or member, and for the first.</param>
    public void Begin(Consonant row, Func<QiraMemberMstModel, string> labelOf, Action onChange)
    {
        (label, changed) = (labelOf, onChange);
        rows.SetOptions(Enum.GetValues<Consonant>().Select(QiraMemberMstModelRepository.Instance.getConsonantName));
        rows.Value = (int)row;
        rows.OnChange.Add(_ => ListRow());
        members.OnChange.Add(_ => changed?.Invoke());
        ListRow();
    }

    void ListRow()
    {
        var ofRow = QiraMemberMstModelRepository.Instance.GetByConsonantName((Consonant)rows.Value);
        listed = [.. ofRow.Where(member => withGraduated || !member.IsDeleted)];
        if (nobody != null) listed.Insert(0, null);
        // the drop-down would tell of every step on its way
        (var tell, changed) = (changed, null);
        members.SetOptions(listed.Select(member => member == null ? nobody! : label(member)));
        members.Value = 0;
        (changed = tell)?.Invoke();
    }
}
