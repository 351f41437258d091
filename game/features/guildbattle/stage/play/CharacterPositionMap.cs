namespace Duzoru.Manager.GvgBattle;

/// <summary>The groups of stand points that a stage marks. Her whole guild uses "front" or "back" by the player's row.</summary>
public enum CharacterPositionMap { NormalOurFront = 0, NormalOurBack, Recovery, NormalEnemyFront, NormalEnemyBack, SeigeStatue }
