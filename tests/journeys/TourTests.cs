/*
 * Holds the scenes that a player can reach against the pictures taken in whole-tour.steps, and
 * fails with the file names that are missing. The steps are only read here, and a scene counts as
 * pictured by its name after SceneNames.Resolve.
 */
using App.Steps;
using Duzoru.Config;
using static Duzoru.Config.AppDefine.SceneType;

namespace Tests;

public class TourTests
{
    /// <summary>A newcomer passes these once, and her own journeys show them.</summary>
    static readonly AppDefine.SceneType[] ofTheTutorial = [DataDownload, TutorialMovie, TutorialWorldIntroduction, TutorialStory];

    /// <summary>No button, row or page leads to these.</summary>
    static readonly AppDefine.SceneType[] outOfReach =
        [AppDefine.SceneType.Home, GuildFavoriteQiraMemberDetail, GuildFavoriteQiraMemberSet, GuildTracticsDescription];

    [Fact]
    public void The_tour_has_a_picture_and_the_music_of_every_scene_that_a_player_can_reach()
    {
        var steps = Step.Read(Played.Journey("whole-tour.steps")).ToList();
        // A shot counts only if the very next step is "wait sound" with one more word; followed by
        // anything else, its scene is reported as missing.
        var pictures = steps.Zip(steps.Skip(1)).Where(static pair => pair is ({ Name: "shot" }, { Words: ["wait", "sound", _] }))
            .Select(static pair => pair.First);
        var scenes = Enum.GetValues<AppDefine.SceneType>().Except([.. ofTheTutorial, .. outOfReach]).Select(static scene => $"{scene}")
            .Where(SceneNames.IsDestination).Select(SceneNames.Resolve);
        Assert.Empty(scenes.Select(static scene => $"tour-{scene}.png").Except(pictures.Select(static step => step.Words[1])));
    }
}
