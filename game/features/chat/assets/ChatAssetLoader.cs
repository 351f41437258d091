/*
 * Loads a chat stamp's picture by the bundle and resource names in its record, passing null names
 * when it has no record.
 */
using System.Collections;
using Duzoru.Model.Chat;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Chat;

public sealed class ChatAssetLoader : ZephanSingleton<ChatAssetLoader>
{
    public IEnumerator LoadStampSprite(ChatStampMstModel StampMstModel, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(StampMstModel.chatStampMstRecord?.assetBundleName, StampMstModel.chatStampMstRecord?.resourceName, callback);
}
