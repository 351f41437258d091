using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Mission;

/// <summary>Shows the reward of a mission that was collected, or why it wasn't.</summary>
public sealed class MissionCompletePopupView : PopupView
{
    /// <param name="IsRotate">For a card.</param>
    /// <param name="IsEnlarge">For a costume.</param>
    public sealed record MissionCompletePopupViewData(string Message, Sprite? ContentImage, bool IsRotate, bool IsEnlarge, Action? Action)
    {
        public bool IsRefused { get; init; }
    }

    const float CardScale = 0.85f, CostumeSize = 280, CostumeLift = 90;

    [Authored] Text contentText = null!;
    [Authored] RewardIcon contentImage = null!;

    /// <summary>The light and the cheering words, which a refusal doesn't have.</summary>
    [Authored] Node[] celebration = [];

    public override void Close() => ClickBackKeyEvent();

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not MissionCompletePopupViewData reward) return;
        var room = contentImage.Node;
        if (reward.IsRotate) room.Scale = new Vector3(CardScale, CardScale, 1);
        if (reward.IsEnlarge)
        {
            room.Area!.Size = new Vector2(CostumeSize);
            room.Position = new Vector3(0, CostumeLift, 0);
        }
        contentImage.SetPicture(reward.ContentImage, reward.IsRotate);
        contentText.Content = reward.Message;
        foreach (var part in celebration) part.Active = !reward.IsRefused;
        base.Show(container, data, action);
    }
}
