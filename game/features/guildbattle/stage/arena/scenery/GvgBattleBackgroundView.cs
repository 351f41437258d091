/*
 * Dresses the event stage with the shared arena pictures, covers its stand with a repeating
 * texture, and then switches off the nodes that the running event does without. The base class
 * drives the order: its InitBackground calls AttachResouces once the loads are over, and then
 * OnDressed, which runs StageObjectActivator. The open-air twin adds nothing to what the base
 * does.
 */
using System.Numerics;
using Duzoru.Config.GvgBattleEvent;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The festival stage in the wood, with its stand, its roof of leaves and its running lights.</summary>
public sealed class GvgBattleBackgroundView : GvgBattleBackgroundViewBase
{
    [Authored(Optional = true)] Vector2 standMaterialMainTextureScale = new(60, 1);
    [Authored] TiledSurface backgroundStandMesh = null!;
    [Authored] Node stageLineEffectLeft = null!, stageLineEffectRight = null!, backgroundBlackUpperParts = null!;
    [Authored] Node leftTerraceLineEffectMesh = null!, rightTerraceLineEffectMesh = null!;

    public override void AttachResouces()
    {
        base.AttachResouces();
        // The base only loads this texture; if it is still null, Cover leaves the stand in its
        // plain colour.
        backgroundStandMesh.Cover(standTexture, standMaterialMainTextureScale);
    }

    /// <summary>Clears away what the running event does without.</summary>
    public void StageObjectActivator()
    {
        Node[] terraceLines = [leftTerraceLineEffectMesh, rightTerraceLineEffectMesh];
        Node[] unwanted = (GvgBattleEventType)CurrentBattle.EventType switch
        {
            GvgBattleEventType.WarMoot =>
            [
                panelLightRightContainer, panelLightLeftContainer, backgroundStandMesh.Node, stageLineEffectLeft, stageLineEffectRight,
                .. terraceLines, backgroundBlackUpperParts,
            ],
            GvgBattleEventType.KestraBattle or GvgBattleEventType.GuildBoxGacha => terraceLines,
            _ => [],
        };
        // Nodes are switched off here and not on again, so a second call under another event would
        // not bring back what the first one hid.
        foreach (var node in unwanted) node.Active = false;
    }

    protected override void OnDressed() => StageObjectActivator();
}

/// <summary>Its open-air twin, the same under every event.</summary>
public sealed class GvgBattleBackgroundKestraView : GvgBattleBackgroundViewBase;
