using static Duzoru.Controller.MemberLibrary.LibraryMemberDetailController;

namespace Duzoru.EventHandler.MemberLibrary;

public interface IMemberConsonantEventHandler
{
    /// <summary>A row of the syllabary was chosen, or "全て".</summary>
    void OnSampling(string consonant);
}

public interface IMemberViewEventHandler
{
    void OnClickMember(int qiraMemberMstId);
}

public interface ILibraryMemberDetailEventHandler
{
    void OnPlayVoice(VoiceType voiceType);

    /// <param name="favoriteType">The favourite that is shown now; the next one is wanted.</param>
    void OnChangeToFavoriteMember(FavoriteType favoriteType);

    void OnMemberDetailMenuTab(DetailType detailType);
    void OnMemberHpStatusView();
}
