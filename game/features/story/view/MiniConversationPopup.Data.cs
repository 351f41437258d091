/*
 * Carries what a caller gives the popup: the lines, the nodes they are about, and whether the last
 * line waits for a press. The constructor works out the window's place once from these, and Show
 * reads it before the first line begins.
 */
using Duzoru.Model.Tutorial;
using Engine;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.Common;

public sealed partial class MiniConversationPopup
{
    public enum PositionType { Top = 0, Bottom = 1 }

    public enum ArrowDirectionType { Up = 0, Down = 1, Left = 2, Right = 3 }

    public sealed class MiniConversationPopupData
    {
        /// <param name="isWaiting">The last line stays until the player presses what it shows.</param>
        public MiniConversationPopupData(IEnumerable<TutorialMiniStoryMstModel> storyMstList, Node? obj, bool isWaiting)
            : this(storyMstList, obj == null ? [] : [obj], isWaiting) { }

        public MiniConversationPopupData(IEnumerable<TutorialMiniStoryMstModel> storyMstList, List<Node> objList, bool isWaiting)
        {
            this.storyMstList = [.. storyMstList];
            this.objList = objList;
            this.isWaiting = isWaiting;
            // The highest status among the lines decides, so one place serves the whole talk. An
            // empty list counts as 0 instead of making Max throw. With WindowObject highest, a
            // first node at world height 40 sends the window to the bottom; at 0 or below, or
            // without a node, it goes to the top.
            position = this.storyMstList.Select(static line => line.Status).DefaultIfEmpty().Max() switch
            {
                (int)ObjectViewStatus.WindowObject when objList.FirstOrDefault() is { WorldPosition.Y: > 0 } => PositionType.Bottom,
                (int)ObjectViewStatus.Image => PositionType.Bottom,
                _ => PositionType.Top,
            };
        }

        public List<TutorialMiniStoryMstModel> storyMstList { get; }

        /// <summary>The things of the screen that the lines are about.</summary>
        public List<Node> objList { get; }

        public bool isWaiting { get; }

        /// <summary>Where the window leaves them in sight.</summary>
        public PositionType position { get; }
    }
}
