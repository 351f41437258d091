namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>Kept free for a guild that strikes back. No link leads here or away, and it hears no push.</summary>
public sealed class GvgBattleRevengeDramaFsm : GvgBattleFsmBase
{
    public override void OnStateBegin() { }
}
