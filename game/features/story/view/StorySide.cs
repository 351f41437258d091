/*
 * Remembers who spoke last on one side of the stage and the picture that stands for them. Speak
 * compares the next speaker with that one and then does nothing, brings the picture forward, swaps
 * the face on the spot, or sends one picture out and another in. Place reads the current speaker
 * and size, so the order of steps in Speak matters.
 */
using System.Numerics;
using Engine;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.Common;

/// <summary>One side of a conversation's stage: whoever speaks there comes in, changes their face, and makes room for others.</summary>
/// <param name="isEventQuestStory">Pictures stand by their sizes.</param>
sealed class StorySide(Node characterContainer, StoryFaces<StorySpeaker> faces, LocationType side, bool isEventQuestStory)
{
    const float ChangeTime = 0.2f, LeaveTime = 0.1f;

    static readonly Color characterColorGrayOut = new(0.5f, 0.5f, 0.5f, 1);

    // from small to large
    static readonly float[] naviScale = [0.8f, 0.9f, 1, 1.1f, 1.2f];
    static readonly float[] eventHeights = [-40, -20, 0, 10, 30];

    StorySpeaker? speaker;
    int size;
    Image? picture;

    /// <param name="answers">The line before was spoken on the other side.</param>
    public void Speak(StorySpeaker next, int sizeType, bool answers)
    {
        var before = speaker;
        // Records compare by all their values, so the same member with another emotion counts as
        // new. A changed sizeType alone has no effect.
        if (before == next)
        {
            if (answers) StepForward();
            return;
        }
        // False for the first speaker too, as null equals no number; Leave then finds no picture
        // to move.
        var stays = before?.MemberId == next.MemberId;
        if (stays) FadeAway(ChangeTime);
        else Leave(ChangeTime);

        // Set only after Leave, whose way out is worked out from the old speaker and size.
        speaker = next;
        // Indexes both tables of five: 7 becomes 4, and -1 becomes 0.
        size = Math.Clamp(sizeType, 0, naviScale.Length - 1);
        // without a picture only the voice is there
        picture = faces.Place(next, characterContainer);
        // A newcomer waits 0.2 seconds for the one before to go. The first speaker, or a new face
        // of the same member, starts at once.
        if (picture != null) Appear(picture, stays ? Inside : Outside, stays || before == null ? 0 : ChangeTime);
    }

    public void FallSilent() => picture?.ColorTo(characterColorGrayOut, ChangeTime).Ease(Ease.InQuad);

    public void Leave() => Leave(LeaveTime);

    Vector3 Inside => Place(isEventQuestStory ? 175 : 180);
    Vector3 Outside => Place(300);

    /// <summary>
    /// The sides mirror each other: in an event story, size 3 on the left stands inside at -175,
    /// 10.
    /// </summary>
    Vector3 Place(float fromMiddle) => new(
        side == LocationType.Left ? -fromMiddle : fromMiddle,
        isEventQuestStory ? eventHeights[size] : speaker is { IsNavi: true } ? -50 : -4, 0);

    void StepForward()
    {
        picture?.Node.MoveToFront();
        picture?.ColorTo(Color.White, ChangeTime).Ease(Ease.OutQuad);
    }

    void Leave(float seconds)
    {
        picture?.Node.MoveTo(Outside, seconds).Ease(Ease.InQuad);
        FadeAway(seconds);
    }

    void FadeAway(float seconds)
    {
        // The field is cleared at once, so later colour changes and moves don't touch the leaving
        // picture, which is destroyed when its fade ends.
        if (picture is { } leaving) leaving.FadeTo(0, seconds).Ease(Ease.InQuad).OnComplete(leaving.Node.Destroy);
        picture = null;
    }

    void Appear(Image image, Vector3 from, float delay)
    {
        var node = image.Node;
        node.Position = from;
        // Others keep their scale; for them the size matters just for the height in event stories.
        if (speaker is { IsNavi: true })
        {
            // the navigator looks into the picture
            var scale = naviScale[size];
            node.Scale = new Vector3(side == LocationType.Right ? -scale : scale, scale, 1);
        }
        node.MoveTo(Inside, ChangeTime).Delay(delay).Ease(Ease.OutQuad);
        image.FadeTo(1, ChangeTime).Delay(delay).Ease(Ease.OutQuad);
    }
}
