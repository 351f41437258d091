/*
 * Writes a RankingEventRecord onto the event points page and leaves its lines folded, for the
 * caller to unfold one by one. Show comes first: it fills the texts, drops the card bonus if the
 * event has none, and sets the gained sum to zero. ShowGained, ShowGauge and ShowReward then write
 * just what they are given, so the caller keeps the running numbers.
 */
using System.Globalization;
using System.Numerics;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A quest's event points line by line, their sum, and the gauge towards the next reward.</summary>
public sealed class EventPointPage : Component
{
    const string cardBonusPointTextDisableColor = "#99563E", cardBonusMultiplicationTextDisableColor = "#8A5E44";

    static readonly Color cardBonusBackGroundDisableColor = Color.Parse("#a89e98");
    static readonly Vector2 ItemSizeDelta = new(90, 90), CardSizeDelta = new(67.5f, 90);

    /// <summary>Clear, skills, rare shadows, partners, time and the cards' bonus; each has a Name, a Fact and a Value.</summary>
    [Authored] QuestOutBatleEventResultPointList[] questEventResultPtList = [];
    [Authored] public QuestOutBatleEventResultPointList Total { get; private set; } = null!;
    [Authored] Text questEventGetNowPtText = null!;
    [Authored] Text questEventGetTotalPtText = null!;
    [Authored] Text questEventNextLvRemainValueText = null!;
    [Authored] Slider questEventRewardExpGaugeSlider = null!;
    [Authored] RewardIcon questEventIconImage = null!;
    [Authored] Node skipButton = null!;

    /// <summary>Those that this event has.</summary>
    public List<QuestOutBatleEventResultPointList> Lines => [.. questEventResultPtList.Where(static line => line.Node.Active)];

    /// <summary>
    /// Kept in the skip button's own active flag, so button and answer can't disagree.
    /// </summary>
    public bool CanBeSkipped
    {
        get => skipButton.Active;
        set => skipButton.Active = value;
    }

    public void Show(RankingEventRecord points, bool hasCardBonus)
    {
        (string Name, string Fact, string Value)[] lines =
        [
            ("獲得クリアPt", "", points.clearPoint.Grouped()),
            ("スキルボーナス", $"消費SP{points.sp.Grouped()}", points.skillBonus.Grouped()),
            ("レア敵ボーナス", $"{points.enemyCount.Grouped()}体", points.enemyBonus.Grouped()),
            ("共闘ボーナス", $"{points.relationshipNum.Grouped()}人", points.relationshipBonus.Grouped()),
            ("タイムボーナス", $"{points.time.Grouped()}秒未満", points.timeBonus.Grouped()),
            CardBonus(points.seriesBonusRatio),
        ];
        // Paired by position, so the authored order must match the tuples above. Zip stops at the
        // shorter side, and a line too many would keep its old text.
        foreach (var (line, (name, fact, value)) in questEventResultPtList.Zip(lines))
        {
            TextOf(line, "Name").Content = name;
            TextOf(line, "Fact").Content = fact;
            TextOf(line, "Value").Content = value;
            // A height of zero hides the line while it stays active, so Lines still counts it;
            // SetPanelAnim or SkipAnimation on the line brings it back.
            line.Node.Scale = new(1, 0, 1);
        }
        // The card bonus has to be authored last, and the list can't be empty.
        var cards = questEventResultPtList[^1];
        cards.Node.Active = hasCardBonus;
        if (points.seriesBonusRatio < 1) cards.Get<Image>()!.Color = cardBonusBackGroundDisableColor;
        ShowGained(0);
    }

    public void ShowGained(int points) => questEventGetNowPtText.Content = points.Grouped();

    /// <summary>
    /// Takes the points since the last reward, the distance between the two rewards, and the sum of
    /// all. With 300 of 1000 the slider stands at 300 and the text says 700 remain.
    /// </summary>
    public void ShowGauge(int value, int span, int total)
    {
        (questEventRewardExpGaugeSlider.Max, questEventRewardExpGaugeSlider.Value) = (span, value);
        questEventNextLvRemainValueText.Content = (span - value).Grouped();
        questEventGetTotalPtText.Content = total.Grouped();
    }

    public void ShowReward(ObjectType kind, Sprite? sprite)
    {
        // Cards are drawn narrower than items, 67.5 by 90, and tilted.
        var isCard = kind is ObjectType.Card or ObjectType.RareCard;
        questEventIconImage.Node.Area!.SizeDelta = isCard ? CardSizeDelta : ItemSizeDelta;
        questEventIconImage.SetPicture(sprite, isTilted: isCard);
    }

    static Text TextOf(Component line, string name) => line.Node.Find(name)!.Get<Text>()!;

    /// <summary>
    /// A ratio of 50 gives "+50%" and "×1.5": dividing by 100.0 keeps the fraction, and the
    /// invariant culture keeps the point as its decimal sign. Zero or less gives the dimmed texts,
    /// in step with the background that Show tints below 1.
    /// </summary>
    static (string, string, string) CardBonus(int ratio)
    {
        const string Name = "クエスト特効";
        if (ratio > 0) return (Name, $"+{ratio}%", string.Create(CultureInfo.InvariantCulture, $"×{(ratio + 100) / 100.0}"));
        return (Dim(Name), $"<color={cardBonusMultiplicationTextDisableColor}>なし</color>", Dim("0"));

        static string Dim(string words) => $"<color={cardBonusPointTextDisableColor}>{words}</color>";
    }
}
