/*
 * Checks the drawn members: blinking, blushing, copying, a missing head picture and the reuse of a
 * list row. The constructor registers three members and one costume and supplies their pictures,
 * which must be in place before an avatar is set up. Built makes a finished avatar from the
 * template, and Blinks then runs the shell frame by frame while counting. Setup answers through a
 * callback, so tests count or record those calls to see that loading has ended.
 */
using Duzoru.Data.Mst;
using Duzoru.View.Avatar;
using LumoCommon.Core.Local;

namespace Tests.Members;

public sealed class AvatarTests : IDisposable
{
    /// <summary>
    /// Headless is the member whose bundle below holds no head picture. The frame rate turns
    /// seconds into shell frames.
    /// </summary>
    const int FramesASecond = 20, Headless = 3;

    readonly ShellWorld shell = new();

    public AvatarTests()
    {
        Rdb.Instance.Replace([.. Enumerable.Range(1, 3).Select(static id => new QiraMemberMstRecord
        {
            qiraMemberMstId = id, assetBundleName = $"member{id}", skinColorType = 1,
        })]);
        Rdb.Instance.Replace([new CostumeMstRecord { costumeMstId = 1, assetBundleName = "dress", leftResourceName = "L",
            rightResourceName = "R" }]);
        Downloaded.Put("Common/dress", "L01", "R01");
        Downloaded.Put("Common/member1", "AvatarHead001");
        Downloaded.Put("Common/member2", "AvatarHead002");
        Downloaded.Put("Common/member3", "SomethingElse");
    }

    public void Dispose() => shell.Dispose();

    [Fact]
    public void She_blinks_after_seven_seconds_of_standing_about_and_only_those_count()
    {
        // Six seconds of standing bring no blink and the twenty of dashing do not count. They do
        // not reset the time either: two more seconds make eight, which is past the seven.
        var avatar = Built(1);
        Assert.Equal(0, Blinks(avatar, seconds: 6));
        avatar.animator!.SetBool("Dash", true);
        Assert.Equal(0, Blinks(avatar, seconds: 20));
        avatar.animator.SetBool("Dash", false);
        Assert.InRange(Blinks(avatar, seconds: 2), 1, 2);
        Assert.InRange(Blinks(avatar, seconds: 110), 15, 40);

        // Eyes closed on purpose stay closed; the blinking must not open them again.
        avatar.EyeClose();
        shell.Frames(10 * FramesASecond);
        Assert.Equal("Eye_Cl", avatar.skeletonAnimator.Shown("1.Eye"));
    }

    [Fact]
    public void A_blush_comes_once_and_fades_and_a_copy_lives_by_itself()
    {
        var avatar = Built(1);
        // Adding twice has to yield one blush, which the copy takes along. Removing it from the
        // first avatar must leave the copy's alone.
        avatar.AddCheek();
        avatar.AddCheek();
        var copy = avatar.Node.Copy().Get<SkeletonAvatar>()!;
        copy.ResetDuplicateAvatar();
        avatar.RemoveCheek();
        avatar.RemoveCheek();
        shell.Frames(2 * FramesASecond);
        Assert.Empty(avatar.GetBoneTransform("Head")!.Children);
        Assert.Single(copy.GetBoneTransform("Head")!.Children);
        Assert.Null(avatar.GetBoneTransform("Tail"));

        copy.Direction(isLeft: true);
        Assert.Equal(("R01", "L01"), (avatar.skeletonAnimator.Textures[1].Name, copy.skeletonAnimator.Textures[1].Name));
        // The copy has already stood for the two seconds above, so six more take it past seven.
        Assert.InRange(Blinks(copy, seconds: 6), 1, 2);
    }

    /// <summary>
    /// Built also asserts that the callback came once, so this covers the failed setup's answer as
    /// well.
    /// </summary>
    [Fact]
    public void Without_her_head_she_stays_unbuilt_and_the_caller_still_hears() => Assert.False(Built(Headless).isSetuped);

    [Fact]
    public void A_row_that_is_used_again_never_shows_the_face_before()
    {
        var row = shell.Template("AvatarFace").Copy();
        var (face, told) = (row.FindDown<SkeletonMeshGraphic>()!, "");
        face.Setup(2, 1, () => told += "first ");
        shell.Settle();

        // the second has to be loaded, the third is at hand
        row.Active = false;
        face.Setup(1, 1, () => told += "second ");
        // The old face has to go at once, not when the new one has loaded. The second request is
        // overtaken before it finishes: its callback stays silent and its late picture must not
        // replace the third.
        Assert.Empty(face.Textures);
        face.Setup(2, 1, () => told += "third");
        shell.Settle();
        Assert.Equal(("first third", "AvatarHead002"), (told, face.Textures[0].Name));
    }

    /// <summary>
    /// Waits up to 100 frames, or 5 seconds, for the callback and stops at the first answer.
    /// </summary>
    SkeletonAvatar Built(int member)
    {
        var (avatar, told) = (shell.Template("SkeletonAvatar").Copy().Get<SkeletonAvatar>()!, 0);
        avatar.Setup(member, 1, () => told++);
        for (var i = 0; i < 100 && told == 0; i++) shell.Frames(1);
        Assert.Equal(1, told);
        return avatar;
    }

    /// <summary>
    /// Counts changes from open to closed, so a blink lasting several frames counts once. Eyes
    /// already shut at the start would count as one.
    /// </summary>
    int Blinks(SkeletonAvatar avatar, int seconds)
    {
        var (blinks, wasClosed) = (0, false);
        for (var i = 0; i < seconds * FramesASecond; i++)
        {
            shell.Frames(1);
            var isClosed = avatar.skeletonAnimator.Shown("1.Eye") == "Eye_Cl";
            if (isClosed && !wasClosed) blinks++;
            wasClosed = isClosed;
        }
        return blinks;
    }
}
