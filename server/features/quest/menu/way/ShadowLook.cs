using Duzoru.Data.Mst;

namespace Server.Quest;

/// A shadow's pictures go by its kind, its attribute and whether it is a plain, a golden or a boss's figure.
sealed class ShadowLook : Completion<QuestEnemyMstRecord>
{
    static readonly string[] Kinds = ["", "metronome", "curtain", "microphone", "bird", "piano", "moth", "conductor"];
    static readonly string[] Attributes = ["void", "fire", "water", "wind"];

    public override void Complete(QuestEnemyMstRecord row)
    {
        var figure = row.isBoss > 0 ? 2 : row.isRare > 0 ? 1 : 0;
        row.iconResourceName = row.resourceName = $"enemy_{Kinds[row.kind]}_{Attributes[row.attribute]}";
        row.skeletonAssetBundleName = row.assetBundleName = $"questenemy{row.kind:D2}";
        row.skeletonResourceName = $"QuestEnemySkeleton{row.kind:D2}{figure:D2}{row.attribute}";
        row.attributeLevel = Math.Min(row.attribute, 1);
        // no rule tells magic from other blows
        (row.magicAttack, row.magicDefence) = (row.attack, row.defence);
    }
}
