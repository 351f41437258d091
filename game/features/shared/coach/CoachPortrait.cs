using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Common;

/// <summary>What stands for a coach: her appeal card, or else the face of her favourite. Only the last one asked for arrives.</summary>
public sealed class CoachPortrait : Component
{
    (int Card, int Member) wanted;
    Routine? loading;

    [Authored] Image picture = null!;

    public void Show(int cardMstId, int memberId)
    {
        if (wanted == (cardMstId, memberId)) return;
        wanted = (cardMstId, memberId);
        picture.Enabled = false;
        if (IsRunning) Load();
    }

    protected override void OnEnabled()
    {
        if (!picture.Enabled) Load();
    }

    void Load()
    {
        loading?.Stop();
        if (CardMstModelRepository.Instance.GetByCardMstId(wanted.Card) is { } card)
            loading = Run(CardAssetLoader.Instance.LoadCardSSprite(card, picture.Fit));
        else if (wanted.Member > 0) loading = Run(QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(wanted.Member, picture.Fit));
    }
}
