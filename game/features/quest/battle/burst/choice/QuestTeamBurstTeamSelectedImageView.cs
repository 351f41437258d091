/*
 * Shows an attribute and a team as three images, picking each sprite by the enum value through
 * SetSprite and leaving the display to Put.
 */
using Duzoru.Model.Deck;
using Duzoru.Model.QiraMember;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>The symbol with which one coach has joined.</summary>
public sealed class QuestTeamBurstTeamSelectedImageView : Component
{
    [Authored] Image questTeamBurstTeamAttributeImage = null!, questTeamBurstTeamNameImage = null!, questTeamBurstTeamEffectImage = null!;
    /// <summary>From fire on, and from Rowan on.</summary>
    [Authored, ForEach(typeof(AttributeType))] Sprite[] attributeSprites = [];
    [Authored, ForEach(typeof(QiraTeam))] Sprite[] nameSprites = [], effectSprites = [];

    public void SetSprite(AttributeType attribute, QiraTeamId teamId)
    {
        // Values start at 1 and the array at 0, so Fire takes index 0. Void gives -1, for which
        // ElementAtOrDefault returns null instead of throwing.
        Put(questTeamBurstTeamAttributeImage, attributeSprites.ElementAtOrDefault((int)attribute - 1));
        Put(questTeamBurstTeamNameImage, nameSprites.ElementAtOrDefault((int)teamId - 1));
        Put(questTeamBurstTeamEffectImage, effectSprites.ElementAtOrDefault((int)teamId - 1));
    }

    /// <summary>
    /// An image without a sprite is disabled, and enabled again once a later call finds one.
    /// </summary>
    static void Put(Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite != null);
}
