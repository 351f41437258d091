/*
 * Fetches pictures and loose files, and picks which of them are wanted. The picture steps put
 * together a bundle path and an asset name and pass both to Fetch, which asks the AssetLoader. The
 * list methods thin members, cards and tips down to one for each bundle, so that no bundle is
 * listed twice. Loose files take two steps: AsyncCheckResourceFile finds what is lacking, and
 * AsyncGetResourceFile loads the list it's given.
 */
using System.Collections;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Login;
using Duzoru.Data.Login;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.QiraMember;
using Duzoru.Model.Tips;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;
using LumoCommon.Manager.ResourceFile;
using static Duzoru.Net.Http.Mst.MstApi;

namespace Duzoru.Model.Login;

// What is fetched besides records: pictures ahead of their first screen, and loose files. Each step calls one of its two
// actions when it ends.
public sealed partial class LoginModel
{
    const string Mask = QiraMemberAssetLoader.QiraMemberLImageMaskPrefix;

    /// <summary>
    /// The loader's error is dropped here; the caller learns only that it failed.
    /// </summary>
    public IEnumerator AsyncInitializeAssetBundle(Action onSuccess, Action onError) =>
        AssetLoader.Instance.InitializeAssetBundle(onSuccess, _ => onError());

    public void AsyncGetCrcList(Action onSuccess, Action onError) => AssetbundleApi.GetCrcList(onSuccess, onError);

    public IEnumerator AsyncGetQiraMemberSSprite(QiraMemberMstModel member, Action onSuccess, Action onError) =>
        Fetch($"Common/{member.AssetBundleName}", QiraMemberAssetLoader.QiraMemberSImagePrefix + member.ResourceName, onSuccess, onError);

    /// <summary>
    /// D3 fills up with zeros: emotion 7 is NaviCharacter007.
    /// </summary>
    public IEnumerator AsyncGetNaviCharacterEmotionSprite(int emotionType, Action onSuccess, Action onError) =>
        Fetch("Common/navicharacteremotion", $"NaviCharacter{emotionType:D3}", onSuccess, onError);

    /// <summary>
    /// The mask lies in the same bundle as its picture, under the same name with the mask's ending
    /// after it.
    /// </summary>
    public IEnumerator AsyncGetNaviCharacterEmotionMask(int emotionType, Action onSuccess, Action onError) =>
        Fetch("Common/navicharacteremotion", $"NaviCharacter{emotionType:D3}{Mask}", onSuccess, onError);

    public IEnumerator AsyncGetQiraMemberEmotionSprite(int qiraMemberMstId, int emotionType, Action onSuccess, Action onError) =>
        FetchEmotion(qiraMemberMstId, emotionType, "", onSuccess, onError);

    public IEnumerator AsyncGetQiraMemberEmotionMask(int qiraMemberMstId, int emotionType, Action onSuccess, Action onError) =>
        FetchEmotion(qiraMemberMstId, emotionType, Mask, onSuccess, onError);

    /// <summary>
    /// A tip without a resource name asks for an asset with an empty name instead of passing null
    /// on.
    /// </summary>
    public IEnumerator AsyncGetTipsSprite(TipsMstModel tip, Action onSuccess, Action onError) =>
        Fetch($"Common/{tip.AssetBundleName}", tip.ResourceName ?? "", onSuccess, onError);

    public IEnumerator AsyncGetBackgroundSprite(Action onSuccess, Action onError) =>
        Fetch("Common/appbackground", LoginConstConfig.AppBackgroundNameForDownloadAssetBundle, onSuccess, onError);

    [Spare]
    public IEnumerator AsyncGetCardSSprite(CardModel cardModel, Action onSuccess, Action onError) =>
        Fetch($"Card/{cardModel.CardAssetBundleName}", $"CardS{cardModel.CardResourceName}", onSuccess, onError);

    /// <summary>One member for each bundle, with those who have graduated and whose cards the player has known.</summary>
    public IEnumerator GetQiraMemberMstModelList(Action<List<QiraMemberMstModel>> callback, Action? onError) =>
        QiraMemberMstModelRepository.Instance.GetCollectionMemberList(
            members => callback([.. members.DistinctBy(static member => member.AssetBundleName)]), _ => onError?.Invoke());

    /// <summary>One card for each bundle: of the decks where they hold any, else of all that are stored.</summary>
    public List<CardModel> GetCardModelList()
    {
        // Slots that share a card count once: ids 7, 7 and 9 make two lookups.
        var cards = CardModelRepository.Instance;
        var inDecks = DeckDetailModelRepository.Instance.GetAll().Select(static slot => slot.CardDataId).Distinct().ToList();
        // Whether all stored cards are taken hangs on the ids in the decks, not on the cards found
        // for them. An id without a stored card gives null, which OfType drops.
        var chosen = inDecks.Count == 0 ? cards.GetAllFromCache() : inDecks.Select(cards.GetByCardDataId).OfType<CardModel>();
        // Keeps the first card met for each bundle.
        return [.. chosen.DistinctBy(static card => card.CardAssetBundleName)];
    }

    /// <summary>One tip for each bundle.</summary>
    public List<TipsMstModel> GetTipsMstModelList() =>
        [.. TipsMstModelRepository.Instance.GetAll().DistinctBy(static tip => tip.AssetBundleName)];

    /// <summary>
    /// Is 0 while no version of that table is known.
    /// </summary>
    public int GetResourceFileMstVersion() => GetClientVersion((int)MstTable.ResourceFileMst)?.version ?? 0;
    /// <summary>
    /// Is 0 until a check has been stored.
    /// </summary>
    public int GetResourceFileMstLastCheckVersion() => Kvs.Instance.GetDataSync<ResourceFileCheckVersionValue>()?.version ?? 0;
    /// <summary>
    /// Any difference counts, a lower version too. With neither number known both are 0, which
    /// means no update.
    /// </summary>
    [Spare] public bool HasResourceFileUpdate => GetResourceFileMstVersion() != GetResourceFileMstLastCheckVersion();
    public void RegistResourceFileMstLastCheckVersion(int version) =>
        Kvs.Instance.SetData(new ResourceFileCheckVersionValue { version = version });

    /// <param name="onRemain">Gets what must be fetched; when there is nothing, the other action is called.</param>
    public IEnumerator AsyncCheckResourceFile(IEnumerable<ResourceFileMstModel> list, Action<int> onProgress,
        Action<List<ResourceFileMstModel>> onRemain, Action onSuccess) =>
        ResourceFileManager.Instance.FilterByRequireDownload(OfLogin(list), onProgress, remaining =>
        {
            // While something is lacking the version isn't stored, so HasResourceFileUpdate keeps
            // its answer. The receiver gets a list of its own.
            if (remaining.Count > 0)
            {
                onRemain([.. remaining]);
                return;
            }
            // Stored before onSuccess, and only when the check has found nothing lacking.
            // AsyncGetResourceFile doesn't store it, so after a download it takes another check,
            // or a call from elsewhere, to mark the version as done.
            RegistResourceFileMstLastCheckVersion(GetResourceFileMstVersion());
            onSuccess();
        });

    /// <summary>
    /// A single failed file is enough for onError, even if the others have arrived. The list is
    /// loaded as it comes, without the filter for login files.
    /// </summary>
    public IEnumerator AsyncGetResourceFile(List<ResourceFileMstModel> list, Action<int> onProgress, Action onSuccess, Action onError) =>
        ResourceFileManager.Instance.Load(list, onProgress, errors => (errors.Count > 0 ? onError : onSuccess)());

    static IEnumerator Fetch(string bundle, string asset, Action onSuccess, Action onError) =>
        AssetLoader.Instance.LoadFromAssetBundle(bundle, asset, onSuccess, onError);

    /// <summary>
    /// Member 5 with emotion 12 gives the bundle Common/qiramemberemotion005 and the asset
    /// QiraMemberEmotion005012. D3 fills up but never cuts, so a number from 1000 on takes four
    /// digits.
    /// </summary>
    static IEnumerator FetchEmotion(int member, int emotion, string suffix, Action onSuccess, Action onError) =>
        Fetch($"Common/qiramemberemotion{member:D3}", $"QiraMemberEmotion{member:D3}{emotion:D3}{suffix}", onSuccess, onError);

    /// <summary>
    /// Files of other types are left out before the check, so they never count as lacking.
    /// </summary>
    static List<ResourceFileMstModel> OfLogin(IEnumerable<ResourceFileMstModel> files) =>
        [.. files.Where(static file => file.Type == ResourceFileType.Login)];
}
