using System.Numerics;

namespace Duzoru.Data.GvgBattle;

// The influences of one action, sorted for playing: the main effect, and the others grouped by target.
public class GvgBattleUserActInfluenceOrganizedData
{
    public List<GvgBattleUserActInfluenceTargetData> MainInfluenceList { get; } = [];
    public List<List<GvgBattleUserActInfluenceTargetData>> SubInfluenceList { get; } = [];

    public bool IsExistMainInfluence => MainInfluenceList.Count > 0;
    public GvgBattleUserActInfluenceTargetData MainInfluence => MainInfluenceList[0];

    public void Clear()
    {
        MainInfluenceList.Clear();
        SubInfluenceList.Clear();
    }

    public void RegistMainInfluence(GvgBattleUserActInfluenceTargetData target) => MainInfluenceList.Add(target);
    public void RegistSubInfluence(List<GvgBattleUserActInfluenceTargetData> group) => SubInfluenceList.Add(group);
    public void SetMainTargetPosition(Vector3 position) => MainInfluence.TargetPosition = position;

    // An action without damage still needs a main effect: the first kind of effect on the first target becomes it, and
    // whatever else that target gets is played after the other targets.
    public void CorrectionData()
    {
        if (IsExistMainInfluence || SubInfluenceList.Count == 0) return;

        var first = SubInfluenceList[0];
        SubInfluenceList.RemoveAt(0);
        var kinds = first.ToLookup(target => target.InfluenceData?.actionFlag == first[0].InfluenceData?.actionFlag);
        MainInfluenceList.AddRange(kinds[true]);
        if (kinds[false].Any())
            SubInfluenceList.Add([.. kinds[false]]);
    }
}

public class GvgBattleUserActInfluenceTargetData
{
    public GvgBattleUserActInfluenceData? InfluenceData { get; set; }
    public GvgBattleStageCharacterData? TargetCharacter { get; set; }
    public Vector3 TargetPosition { get; set; }
}
