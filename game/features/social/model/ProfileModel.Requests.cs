/*
 * Builds the coroutines that load a profile, change comment, name or relation, and fetch pictures.
 * The caller has to run them, and no answer is stored in the model here. Its callback must
 * therefore pass the result on, for example to Initialize, SetUserModel or SetRelationship.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Profile;
using Duzoru.Model.Card;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Profile;
using Duzoru.Util;
using Engine;

namespace Duzoru.Model.Profile;

public sealed partial class ProfileModel
{
    /// <summary>
    /// Needs only the user id, so it works before Initialize, which takes this answer.
    /// </summary>
    public IEnumerator AsyncGetTargetProfileData(Action<ProfileApi.GetProfileDataRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(UserId, ProfileApi.GetTargetProfileData, onSuccess, onError);

    /// <summary>
    /// Like the change of name, sends the text without UserId, unlike the relation requests.
    /// </summary>
    public IEnumerator AsyncSetComment(string comment, Action<ProfileApi.SetCommentRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(comment, ProfileApi.SetComment, onSuccess, onError);

    public IEnumerator AsyncSetUserName(string userName, Action<ProfileApi.SetUserNameRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(userName, ProfileApi.SetUserName, onSuccess, onError);

    /// <summary>
    /// The new relation shows in Relationship only after the caller has handed it to
    /// SetRelationship.
    /// </summary>
    public IEnumerator AsyncRegistFriendRelation(Action<ProfileApi.SetRelationDataRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(UserId, ProfileApi.RegistFriendRelation, onSuccess, onError);

    public IEnumerator AsyncAcceptFriendRelation(Action<ProfileApi.SetRelationDataRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(UserId, ProfileApi.AcceptFriendRelation, onSuccess, onError);

    public IEnumerator AsyncSetDeleteRelation(Action<ProfileApi.SetRelationDataRes> onSuccess, Errors? onError) =>
        FeatureApi.Ask(UserId, ProfileApi.SetDeleteRelation, onSuccess, onError);

    /// <summary>The coach's appeal card. A picture that doesn't come is an empty one, not an error.</summary>
    public IEnumerator AsyncGetCardLSprite(Action<MixImageHolder> onSuccess, Errors? onError)
    {
        // Reads userModel, so Initialize has to come first. When the card has no master record,
        // onSuccess is called at once with an empty holder and nothing is loaded; onError isn't
        // called on either path.
        if (CardMstModelRepository.Instance.GetByCardMstId(userModel.LeaderCardMstId) is { } card)
            yield return CardAssetLoader.Instance.LoadCardLSprite(card, picture => onSuccess(picture));
        else onSuccess(new MixImageHolder(null));
    }

    /// <summary>
    /// The slot plays no part in the loading. It comes back with the sprite, so that one callback
    /// can serve several slots whose pictures arrive in any order.
    /// </summary>
    public IEnumerator AsyncGetQiraMemberSSprite(
        ProfileConfig.Favorite favorite, int memberId, Action<ProfileConfig.Favorite, Sprite?> onSuccess, Errors? onError) =>
        QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(memberId, sprite => onSuccess(favorite, sprite));
}
