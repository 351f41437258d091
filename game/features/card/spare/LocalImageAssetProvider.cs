/*
 * Finds the picture of a card attribute in attributeImage.
 */
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Common;

public sealed partial class LocalImageAssetProvider
{
    public Sprite GetAttributeImage(CardAttribute attribute) => attributeImage[attribute];
}
