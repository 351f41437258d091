/*
 * Keeps one speech bubble per user id, makes it follow a node on the stage, and routes chat
 * messages, stamps and automatic phrases to it. A bubble has to be created before its coach can
 * speak: words for a user without a living bubble are dropped. Chat messages and automatic phrases
 * both end in ShowCharacterChat, which checks the display switch and hands over to the bubble a
 * frame later. SetupChatStamp has to run before stamp messages can be recognised; until then their
 * raw text is shown.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Model.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon;
using LumoCommon.Core.Extension;
using Zephan.Chat;

namespace Duzoru.View.Battle;

/// <summary>Stands above the bubbles in a battle whose coaches have automatic phrases.</summary>
public interface IAutoWordSource
{
    /// <summary>Empty until the coach's phrases have arrived.</summary>
    IEnumerable<(AutoWordMessage Type, string Message)> AutoWordsOf(int userId);
}

/// <summary>A speech bubble for each coach.</summary>
public sealed class CharacterChatPartsListView : SceneSingleton<CharacterChatPartsListView>
{
    const int StampMessageType = 2;

    /// <summary>
    /// By user id. An entry may outlive its bubble's node, so lookups go through FindByUserId,
    /// which treats a destroyed bubble as none.
    /// </summary>
    readonly Dictionary<int, CharacterChatPartsView> characterChatPartsViewList = [];

    [Authored] Node characterChatParts = null!;

    /// <summary>In units of the world.</summary>
    [Authored] Vector3 relativePositionFromStatusParts;

    List<ChatStampMstModel> stampModelList = [];
    bool isDisplayEnable = true;

    public void SetupChatStamp() => stampModelList = ChatStampMstModelRepository.Instance.GetAll();

    /// <summary>What is said while they are off is never shown, and what was being said breaks off.</summary>
    public void DisplayEnable(bool isEnable)
    {
        isDisplayEnable = isEnable;
        if (isEnable) return;
        foreach (var bubble in characterChatPartsViewList.Values.Where(bubble => bubble.IsAlive())) bubble.Init();
    }

    public CharacterChatPartsView? FindByUserId(int userId) =>
        characterChatPartsViewList.GetValueOrDefault(userId) is { } bubble && bubble.IsAlive() ? bubble : null;

    public void CreateCharacterChatParts(int userId, Node followObj)
    {
        // A second call for the same user changes nothing, so the bubble goes on following the
        // node it was first given.
        if (FindByUserId(userId) != null) return;
        var parts = characterChatParts.Copy(Node);
        parts.Name = $"{userId}";
        (characterChatPartsViewList[userId] = parts.FindDown<CharacterChatPartsView>(inactiveToo: true)!).Init();
        var follower = parts.Get<FollowObjectPosition>()!;
        follower.SetRelativePosition(relativePositionFromStatusParts);
        follower.SetFollowObject(followObj);
    }

    public void DestroyCharacterChatParts(int userId)
    {
        // The bubble sits somewhere inside the copied parts; the node to destroy is the one above
        // it that carries the follower, or the rest of the copy would stay behind.
        FindByUserId(userId)?.Node.FindUp<FollowObjectPosition>()!.Node.Destroy();
        characterChatPartsViewList.Remove(userId);
    }

    /// <summary>
    /// The keys are copied first, because each call removes its entry from the dictionary.
    /// </summary>
    public void Clear() => characterChatPartsViewList.Keys.ToList().ForEach(DestroyCharacterChatParts);

    public void OnGetChatMessage(IEnumerable<Message> messages)
    {
        foreach (var message in messages)
        {
            // A stamp message carries the stamp's replaceMessage as its data. If no stamp matches,
            // the result is null and the data is shown as plain text.
            var stamp = message.messageType != StampMessageType ? null
                : stampModelList.Find(stamp => stamp.chatStampMstRecord?.replaceMessage == message.data);
            ShowCharacterChat(message.data ?? "", stamp, message.userId);
        }
    }

    /// <summary>Cuts short what the coach was saying.</summary>
    public void ShowCharacterChat(string data, ChatStampMstModel? stampModel, int userId)
    {
        if (!isDisplayEnable || FindByUserId(userId) is not { } bubble) return;
        bubble.Stop();
        this.NextFrameExecute(() =>
        {
            // The bubble may have been destroyed during the frame of waiting.
            if (!bubble.IsAlive()) return;
            if (stampModel != null) bubble.ShowStamp(stampModel);
            else bubble.ShowText(data);
        });
    }

    public void DebugShowCharacterChat(string data, int userId) => ShowCharacterChat(data, null, userId);

    public void ShowAutoWord(int userId, AutoWordMessage type)
    {
        // With no phrase of this type, FirstOrDefault gives a tuple whose Message is null; the
        // pattern rejects that as well as an empty string.
        if (AutoWordsOf(userId).FirstOrDefault(word => word.Type == type).Message is [_, ..] words) ShowCharacterChat(words, null, userId);
    }

    /// <summary>A coach may stand on the stage before her phrases have come.</summary>
    public void ShowJoinRoomAutoWard(int userId)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            while (!AutoWordsOf(userId).Any()) yield return null;
            ShowAutoWord(userId, AutoWordMessage.JoinQuest);
        }
    }

    IEnumerable<(AutoWordMessage Type, string Message)> AutoWordsOf(int userId) =>
        Node.FindUp<IAutoWordSource>()?.AutoWordsOf(userId) ?? [];
}
