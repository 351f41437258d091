/*
 * Gives names to the numbered switches of the card filter's sections. The Is properties read a
 * switch through the indexer and the On methods write one through Switch, so a pair is tied
 * together by nothing but its number. Numbering starts at 1 in each class, and the same number
 * means something else in the next. The On methods take the new state as an argument and don't
 * flip the old one.
 */
namespace Duzoru.View.Card;

public sealed partial class CardRefineAttributeParts
{
    public bool IsFire => this[1];
    public bool IsWater => this[2];
    public bool IsWind => this[3];

    /// <summary>
    /// Must use the number that IsFire reads; with another one the button would change a different
    /// attribute.
    /// </summary>
    public void OnFireEnableButton(bool on) => Switch(1, on);
    public void OnWaterEnableButton(bool on) => Switch(2, on);
    public void OnWindEnableButton(bool on) => Switch(3, on);
}

public sealed partial class CardRefineConsonantParts
{
    /// <summary>
    /// The numbers follow the rows of the Japanese syllabary, from A as 1 to Ya as 8.
    /// </summary>
    public bool IsA => this[1];
    public bool IsKa => this[2];
    public bool IsSa => this[3];
    public bool IsTa => this[4];
    public bool IsNa => this[5];
    public bool IsHa => this[6];
    public bool IsMa => this[7];
    public bool IsYa => this[8];

    public void OnAEnableButton(bool on) => Switch(1, on);
    public void OnKaEnableButton(bool on) => Switch(2, on);
    public void OnSaEnableButton(bool on) => Switch(3, on);
    public void OnTaEnableButton(bool on) => Switch(4, on);
    public void OnNaEnableButton(bool on) => Switch(5, on);
    public void OnHaEnableButton(bool on) => Switch(6, on);
    public void OnMaEnableButton(bool on) => Switch(7, on);
    public void OnYaEnableButton(bool on) => Switch(8, on);
}

public sealed partial class CardRefineFavoriteMemberParts
{
    /// <summary>
    /// The numbers are places, first to third, and don't tell which member holds a place.
    /// </summary>
    public bool IsFirst => this[1];
    public bool IsSecond => this[2];
    public bool IsThird => this[3];

    public void OnFirstEnableButton(bool on) => Switch(1, on);
    public void OnSecondEnableButton(bool on) => Switch(2, on);
    public void OnThirdEnableButton(bool on) => Switch(3, on);
}

public sealed partial class CardRefineMaterialParts
{
    public bool IsMember => this[1];
    public bool IsMergeMaterial => this[2];
    public bool IsSellMaterial => this[3];
    public bool IsLimitBreakMaterial => this[4];

    public void OnMemberEnableButton(bool on) => Switch(1, on);
    /// <summary>
    /// Pairs with IsMergeMaterial, though its name leaves out the merging: both use 2.
    /// </summary>
    public void OnMaterialEnableButton(bool on) => Switch(2, on);
    public void OnSellEnableButton(bool on) => Switch(3, on);
    public void OnLimitBreakEnableButton(bool on) => Switch(4, on);
}

public sealed partial class CardRefineQiraTeamParts
{
    public bool IsRowan => this[1];
    public bool IsCedar => this[2];
    public bool IsLinden => this[3];
    public bool IsMaple => this[4];
    public bool IsWillow => this[5];

    public void OnRowanEnableButton(bool on) => Switch(1, on);
    public void OnCedarEnableButton(bool on) => Switch(2, on);
    public void OnLindenEnableButton(bool on) => Switch(3, on);
    public void OnMapleEnableButton(bool on) => Switch(4, on);
    public void OnWillowEnableButton(bool on) => Switch(5, on);
}

public sealed partial class CardRefineRarityParts
{
    /// <summary>
    /// Here the number is the rarity itself, so OnFourEnableButton(true) switches on 4, which
    /// IsRarity4 reads.
    /// </summary>
    public bool IsRarity1 => this[1];
    public bool IsRarity2 => this[2];
    public bool IsRarity3 => this[3];
    public bool IsRarity4 => this[4];
    public bool IsRarity5 => this[5];

    public void OnOneEnableButton(bool on) => Switch(1, on);
    public void OnTwoEnableButton(bool on) => Switch(2, on);
    public void OnThreeEnableButton(bool on) => Switch(3, on);
    public void OnFourEnableButton(bool on) => Switch(4, on);
    public void OnFiveEnableButton(bool on) => Switch(5, on);
}

public sealed partial class CardRefineRoleParts
{
    public bool IsAttack => this[1];
    public bool IsRecovery => this[2];
    /// <summary>
    /// One switch covers support as a whole, although CardRoleType tells SupportBuff from
    /// SupportDebuff.
    /// </summary>
    public bool IsSupport => this[3];

    public void OnAttackEnableButton(bool on) => Switch(1, on);
    public void OnRecoveryEnableButton(bool on) => Switch(2, on);
    public void OnSupportEnableButton(bool on) => Switch(3, on);
}

public sealed partial class CardRefineVoiceParts
{
    /// <summary>
    /// Two switches and not one flag: cards without a voice are asked for by 2, not by turning 1
    /// off.
    /// </summary>
    public bool IsVoice => this[1];
    public bool IsNoVoice => this[2];

    public void OnVoiceEnableButton(bool on) => Switch(1, on);
    public void OnNoVoiceEnableButton(bool on) => Switch(2, on);
}
