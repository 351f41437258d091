namespace Duzoru.Manager.GvgBattle;

/// <summary>The groups of stand points that a stage marks. The player's whole guild uses "front" or "back" by her row.</summary>
public enum CharacterPositionMap { NormalOurFront = 0, NormalOurBack, Recovery, NormalEnemyFront, NormalEnemyBack, SeigeStatue }
