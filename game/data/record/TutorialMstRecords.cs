/*
 * Holds the master rows of the tutorials in three tables: tips for the mini tutorials, and two
 * kinds of story text. Both story tables place a row by tutorialMstId, group and storyNo, but they
 * are separate types and so lie in separate database files.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

/// <summary>
/// Has its own number besides miniTutorialMstId, so one mini tutorial can have several tips.
/// </summary>
public class MiniTutorialTipsMstRecord : CachedRecordBase
{
    public int miniTutorialTipsMstId { get; set; }
    public int miniTutorialMstId { get; set; }
    public string? title { get; set; }
    public string? tips { get; set; }
    public int priority { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
}

public class TutorialStoryMstRecord : CachedRecordBase
{
    public int tutorialStoryMstId { get; set; }
    public int tutorialMstId { get; set; }
    public int group { get; set; }
    public int storyNo { get; set; }
    public string? storyText { get; set; }
    public int locationType { get; set; }
    public int characterType { get; set; }
    public int emotionType { get; set; }
    public string? voice { get; set; }
    public int qiraMemberMstId { get; set; }
    /// <summary>
    /// Names a row to go on with, besides the order that storyNo gives. Renumbering rows means
    /// changing these links as well.
    /// </summary>
    public int nextTutorialStoryMstId { get; set; }
}

/// <summary>
/// Has no link to a next row, unlike TutorialStoryMstRecord, so storyNo is what gives the order
/// within a group.
/// </summary>
public class TutorialMiniStoryMstRecord : CachedRecordBase
{
    public int tutorialMiniStoryMstId { get; set; }
    public int tutorialMstId { get; set; }
    public int group { get; set; }
    public int storyNo { get; set; }
    public string? storyText { get; set; }
    public int emotionType { get; set; }
    public int status { get; set; }
    public int value { get; set; }
}
