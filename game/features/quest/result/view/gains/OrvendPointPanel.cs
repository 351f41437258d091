/*
 * Shows the award points beside the player's medal, and builds the sequence in which the name of
 * the deck's bonus gives way to its size. Show comes first: it hides both labels and lowers them
 * by Rise, and PlayBonus lifts each by the same distance as it fades in, which brings them back to
 * their authored places.
 */
using System.Numerics;
using Duzoru.Config.OrvendAward;
using Duzoru.Data.OrvendAward;
using Duzoru.Manager.QuestBattle;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>The points for the running award. A deck's bonus first says its name and then its size.</summary>
public sealed class OrvendPointPanel : Component
{
    const float Rise = 20;

    /// <summary>By the medal that the player has reached.</summary>
    [Authored, ForEach(typeof(OrvendType))] Sprite[] orvendPointTypeSpriteList = [];
    [Authored] Image orvendPointTypeImage = null!;
    [Authored] Text orvendPointValueText = null!;
    [Authored] Group orvendPointBonusTextImage001 = null!;
    [Authored] Group orvendPointBonusTextImage002 = null!;
    [Authored] QuestOutBattleLovePointBonusView orvendPointBonus = null!;

    public void Show(OrvendQuestResultDataRecord award)
    {
        // A medal outside the list takes the first sprite, so the list needs at least one.
        orvendPointTypeImage.Sprite = orvendPointTypeSpriteList.ElementAtOrDefault(award.orvendType) ?? orvendPointTypeSpriteList[0];
        ShowPoint(0);
        foreach (var label in (Group[])[orvendPointBonusTextImage001, orvendPointBonusTextImage002])
        {
            label.Alpha = 0;
            // Taken off the present position, not set outright, to match the relative slides in
            // PlayBonus.
            label.Node.Area!.AnchoredPosition -= new Vector2(0, Rise);
        }
        orvendPointBonus.SetData(award.bonusValue);
    }

    public void ShowPoint(int point) => orvendPointValueText.Content = point.Grouped();

    /// <summary>
    /// The name comes in within 0.3 s, holds for 0.7 and leaves in 0.1; the size then comes in
    /// within 0.2 and bounces for 0.4, 1.7 s in all. The sequence is returned so that the caller
    /// can tell when it ends.
    /// </summary>
    public Sequence PlayBonus()
    {
        var (name, size) = (orvendPointBonusTextImage001, orvendPointBonusTextImage002);
        return new Sequence()
            .Call(static () => BattleSounds.Play(static sounds => sounds.SeDeckBonus))
            .Append(name.FadeTo(1, 0.3f)).Join(name.Node.Area!.SlideYTo(Rise, 0.3f).Relative())
            .Wait(0.7f)
            .Append(name.FadeTo(0, 0.1f).Ease(Ease.InQuad))
            .Call(static () => BattleSounds.Play(static sounds => sounds.SeDeckBonusPercentUp))
            .Append(size.FadeTo(1, 0.2f).Ease(Ease.InQuad)).Join(size.Node.Area!.SlideYTo(Rise, 0.2f).Relative().Ease(Ease.InQuad))
            .Append(size.Node.PunchScale(new Vector3(0.2f, 0.2f, 0), 0.4f, vibrato: 1));
    }
}
