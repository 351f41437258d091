/*
 * Turns a member, given by id, record or model, into a bundle and asset name and has Pictures load
 * it. The methods that return an IEnumerator leave it to the caller to run it and so to decide how
 * long it lives. Those for the large portrait return nothing, because they start the load
 * themselves and tie it to the scene.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.QiraMember;
using Duzoru.Model.Quiz;
using Duzoru.Util;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.QiraMember;

/// <summary>Portraits of the members, their name plates, and the pictures of quiz questions.</summary>
public sealed class QiraMemberAssetLoader : ZephanSingleton<QiraMemberAssetLoader>
{
    public const string QiraMemberLImagePrefix = "QiraMemberL";
    public const string QiraMemberSImagePrefix = "QiraMemberS";
    public const string QiraMemberBbsFaceImagePrefix = "BbsIcon";
    public const string QiraMemberLImageMaskPrefix = Pictures.Mask;
    public const string QiraMemberNameImagePrefix = "QiraMemberName";

    /// <summary>
    /// Looks the member up when called, not when the routine is run.
    /// </summary>
    public IEnumerator LoadQiraMemberSSprite(int qiraMemberMstId, Action<Sprite?>? callback) =>
        Load(QiraMemberSImagePrefix, Find(qiraMemberMstId), callback);
    /// <summary>
    /// Wraps the record in a model, so that all variants end in the same Load.
    /// </summary>
    public IEnumerator LoadQiraMemberSSprite(QiraMemberMstRecord member, Action<Sprite?>? callback) =>
        Load(QiraMemberSImagePrefix, new(member), callback);
    public IEnumerator LoadQiraMemberSSprite(QiraMemberMstModel member, Action<Sprite?>? callback) =>
        Load(QiraMemberSImagePrefix, member, callback);
    public IEnumerator LoadQiraMemberNameSprite(int qiraMemberMstId, Action<Sprite?>? callback) =>
        Load(QiraMemberNameImagePrefix, Find(qiraMemberMstId), callback);
    public IEnumerator LoadQiraMemberNameSprite(QiraMemberMstModel member, Action<Sprite?>? callback) =>
        Load(QiraMemberNameImagePrefix, member, callback);
    public IEnumerator LoadQiraMemberBbsFaceIconSprite(QiraMemberMstModel member, Action<Sprite?>? callback) =>
        Load(QiraMemberBbsFaceImagePrefix, member, callback);

    /// <summary>
    /// The quiz must have a resource name, as the next method takes it as not null. It is used as
    /// it stands, without a prefix.
    /// </summary>
    public IEnumerator LoadQiraMemberQuizSprite(QuizModel quiz, Action<Sprite?>? callback) =>
        LoadQiraMemberQuizSprite(quiz.resourceName!, quiz.assetBundleName, callback);
    public IEnumerator LoadQiraMemberQuizSprite(string resourceName, string? assetBundleName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, resourceName, callback);

    /// <summary>The large portrait, loaded as long as this scene lasts.</summary>
    public void LoadQiraMemberLSprite(int qiraMemberMstId, Action<MixImageHolder>? callback) =>
        LoadL(Find(qiraMemberMstId), MixImageHolder.ImageMode.Image, callback);
    public void LoadQiraMemberLSprite(QiraMemberMstModel member, Action<MixImageHolder>? callback) =>
        LoadL(member, MixImageHolder.ImageMode.Image, callback);

    /// <summary>The same for the world instead of a canvas.</summary>
    public void LoadQiraMemberLRenderer(QiraMemberMstModel member, bool createMaterial, Action<MixImageHolder>? callback) =>
        LoadL(member, MixImageHolder.RendererMode(createMaterial), callback);

    /// <summary>
    /// Takes the finished asset name, prefix included, and returns the routine without starting it.
    /// </summary>
    public IEnumerator CoroutineLoadQiraMemberLImage(string? assetBundleName, string mainName, MixImageHolder.ImageMode mode,
        Action<MixImageHolder>? callback) =>
        Pictures.LoadMixed(assetBundleName, mainName, mode, callback);

    /// <summary>
    /// Hands the routine to the scene, so a caller that is destroyed earlier doesn't end it.
    /// </summary>
    public void PushCoroutineEvent(IEnumerator load) => Pictures.RunWithScene(load);

    /// <summary>
    /// Shared by the large portraits for canvas and world, which differ only in the mode.
    /// </summary>
    void LoadL(QiraMemberMstModel? member, MixImageHolder.ImageMode mode, Action<MixImageHolder>? callback)
    {
        // An unknown member gives the bare prefix QiraMemberL and a null bundle; the load is still
        // started with these.
        var name = QiraMemberLImagePrefix + member?.ResourceName;
        PushCoroutineEvent(CoroutineLoadQiraMemberLImage(member?.AssetBundleName, name, mode, callback));
    }

    /// <summary>
    /// Asset names are prefix plus resource name: QiraMemberS and a resource name of 012 give
    /// QiraMemberS012. An unknown member leaves just the prefix and a null bundle, which Pictures
    /// has to deal with.
    /// </summary>
    static IEnumerator Load(string prefix, QiraMemberMstModel? member, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(member?.AssetBundleName, prefix + member?.ResourceName, callback);

    /// <summary>
    /// Null if the repository has no such member; Load and LoadL both accept that.
    /// </summary>
    static QiraMemberMstModel? Find(int qiraMemberMstId) => QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId);
}
