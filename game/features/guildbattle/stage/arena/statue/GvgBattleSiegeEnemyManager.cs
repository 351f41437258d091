using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>The other guild's statue. Its look follows its HP, and only worsens within a siege.</summary>
public sealed partial class GvgBattleSiegeEnemyManager : SceneSingleton<GvgBattleSiegeEnemyManager>
{
    /// <summary>Each begins under that percentage of HP.</summary>
    public enum StatueStatus { Normal = 100, DamagedLittle = 80, DamagedBig = 30 }

    const string Appear = "StatueAppear", Broken1 = "StatueBroken1", Broken2 = "StatueBroken2", Destroyed = "StatueDestroy";
    const string Die = "GvgSiege_Die";
    const string IsBrokenLittle = "IsBrokenLittle", IsBrokenBig = "IsBrokenBig", IsBrokenCompletely = "IsBrokenCompletely";

    /// <summary>Behind every figure, whose orders follow their height on the stage.</summary>
    const int BehindFigures = -700;

    const float PollTime = 1, ShakeWidth = 0.3f;

    [Authored] Node enemy = null!, statue = null!;

    [Authored, Asks($"state {Appear}", $"state {Broken1}", $"state {Broken2}", $"state {Destroyed}", $"state {Die}",
        $"bool {IsBrokenLittle}", $"bool {IsBrokenBig}", $"bool {IsBrokenCompletely}")]
    Animator animator = null!;

    /// <summary>Whole, cracked, and about to burst.</summary>
    [Authored] Node[] statueImage = [];

    // what is drawn behind the figures: these, and the children of those
    [Authored] Node[] statueStepImage = [], statueStepObject = [];

    StatueStatus statueNow = StatueStatus.Normal;
    Routine? updateCoroutine;
    Vector3 statueOriginPosition;
    Tween? shake;

    [Authored] public Node AttackerPos { get; private set; } = null!;

    public bool IsShown => enemy.Active;

    static StatueStatus StatusOfHp => (EnemyGuild.SiegeHp * 100L / Math.Max(EnemyGuild.SiegeMaxHp, 1)) switch
    {
        < (int)StatueStatus.DamagedBig => StatueStatus.DamagedBig,
        < (int)StatueStatus.DamagedLittle => StatueStatus.DamagedLittle,
        _ => StatueStatus.Normal,
    };

    public void Active()
    {
        ActiveAction();
        CheckHp();
        isPlayReverse = false;
    }

    public void Pause()
    {
        enemy.Active = false;
        updateCoroutine?.Stop();
    }

    public Vector3 GetStatuePosition() => enemy.WorldPosition;

    public void ChangeStatueImage()
    {
        var shown = statueNow switch { StatueStatus.Normal => 0, StatueStatus.DamagedLittle => 1, _ => 2 };
        for (var i = 0; i < statueImage.Length; i++) statueImage[i].Active = i == shown;
    }

    /// <summary>Takes on the look of its HP at once, whatever it had.</summary>
    public void CheckHp()
    {
        (animator.Enabled, statueNow) = (true, StatusOfHp);
        ChangeStatueImage();
        animator.Play(statueNow switch { StatueStatus.Normal => Appear, StatueStatus.DamagedLittle => Broken1, _ => Broken2 });
    }

    public void ShowDamagedEffect()
    {
        if (EnemyGuild.SiegeHp > 0) ShakeStatuePosition();
        else animator.Play(Die);
    }

    public void ShakeStatuePosition()
    {
        shake?.Stop();
        // from its rest, or a hail of blows would push it off its pedestal
        shake = new Sequence()
            .Append(statue.MoveXTo(statueOriginPosition.X + ShakeWidth, 0.2f).Ease(Ease.OutElastic))
            .Append(statue.MoveXTo(statueOriginPosition.X, 0.1f).Ease(Ease.InCubic))
            .On(statue);
    }

    // not when it is started: who enters during a siege has it made and shown within one frame
    protected override void OnCreated()
    {
        (enemy.Active, statueOriginPosition) = (false, statue.Position);
        SetDisplaySortingOrder(BehindFigures);
        SetDisplaySortingOrderForChild(BehindFigures);
    }

    static void MoveBack(IEnumerable<Node> nodes, int order)
    {
        foreach (var node in nodes) node.Get<SpriteRenderer>()?.Order += order;
    }

    void SetDisplaySortingOrder(int order) => MoveBack(statueStepImage, order);
    void SetDisplaySortingOrderForChild(int order) => MoveBack(statueStepObject.SelectMany(static step => step.Children), order);

    void ActiveAction()
    {
        StopRoutines();
        // clears the three switches, and puts back what the last fall has taken away
        animator.Rebind();
        enemy.Active = true;
        updateCoroutine = Run(UpdateSiegeData());
    }

    IEnumerator UpdateSiegeData()
    {
        while (enemy.Active)
        {
            yield return Wait.Seconds(PollTime);
            Worsen(StatusOfHp);
        }
    }

    void Worsen(StatueStatus status)
    {
        if (status >= statueNow) return;
        statueNow = status;
        animator.SetBool(status == StatueStatus.DamagedBig ? IsBrokenBig : IsBrokenLittle, true);
        ChangeStatueImage();
    }
}
