/*
 * Drives the real game from the card menu into the card selection and checks three times against
 * limits: opening the list, flinging it, and sorting and filtering. Run sets up game, window and
 * world and hands over to the window's loop. The coroutine in Visit opens and flings the list
 * twice, of which only the second round counts, then closes the window. Its verdict becomes the
 * exit code.
 */
using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using App;
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Bench;

/// <summary>Opens the list of a player with many cards in a real window, flings it, and sorts and filters even more of them.</summary>
static class CardsBench
{
    public static async Task<int> Run()
    {
        var data = Directory.CreateTempSubdirectory("kodama-bench-").FullName;
        var files = GameContent.Open();
        await using var game = new GameStart(data, TimeProvider.System, Options.Read(["--skip-tutorial"]));
        using var window = new GameWindow("bench", new Vector2(750, 1334));
        using var world = new World(files, new SdlDevice(window, data));
        // A rate this high keeps the pacing of frames from hiding how long their work takes.
        world.FrameRate = 1_000_000;
        game.Enter(world, nameof(SceneType.CardMenu));
        var visit = new Visit(window);
        // The visit goes through several scenes, so it hangs on the lasting node and not in one of
        // them.
        world.Lasting.Add("Bench").Add(visit);
        window.Run(world);
        return visit.IsFast ? 0 : 1;
    }

    sealed class Visit(GameWindow window) : Component
    {
        const int Listed = 300, Sorted = 2000, Frames = 600;
        /// <summary>
        /// All three limits are in milliseconds; each must hold for the run to count as fast.
        /// </summary>
        const double FrameAllowed = 16, SortAllowed = 50, OpenAllowed = 300;

        /// <summary>
        /// One entry a frame in each: frames holds the time from one OnFrame to the next, steps the
        /// part from OnFrame to OnLateFrame.
        /// </summary>
        readonly List<double> frames = [], steps = [];
        /// <summary>
        /// Set by OnFrame and read by both callbacks. It is 0 before the first frame, whose entry
        /// therefore means nothing; Fling clears it away before anything is evaluated.
        /// </summary>
        long last;

        public bool IsFast { get; private set; }

        protected internal override void OnStarted() => Run(Steps());

        protected internal override void OnFrame()
        {
            var now = Stopwatch.GetTimestamp();
            frames.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }

        /// <summary>What comes now is the drawing, which takes as long as the graphics card, or whoever plays its part, needs.</summary>
        protected internal override void OnLateFrame() => steps.Add(Stopwatch.GetElapsedTime(last).TotalMilliseconds);

        IEnumerator Steps()
        {
            yield return Until(nameof(SceneType.CardMenu));
            Rdb.Instance.Replace(Cards(Listed));
            // the first look fetches and draws all pictures
            yield return Open();
            yield return Fling();
            // Back to the menu, so that the second opening is a whole change of scene again.
            BaseController.Instance!.OnTransitionSceneStart(SceneType.CardMenu);
            yield return Until(nameof(SceneType.CardMenu));

            var begun = Stopwatch.GetTimestamp();
            yield return Open();
            // The transition lasts a set time whatever the list costs, so it is taken off. It is
            // in seconds: with 0.5, an opening of 700 ms would count as 200.
            var open = Stopwatch.GetElapsedTime(begun).TotalMilliseconds - BaseController.TransitionTime * 1000;
            yield return Fling();
            // Sorting in place loses the order of the frames, which nothing needs after the fling.
            // Of 600 entries, number 300 is the median and 594 opens the slowest hundredth.
            frames.Sort();
            steps.Sort();
            var (median, slowest) = (frames[frames.Count / 2], frames[frames.Count * 99 / 100]);
            // Runs after the frame figures are taken, so the frame it holds up does not spoil
            // them.
            var sort = Sort();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{Listed} cards: open in {open:F0} ms (allowed {OpenAllowed}), flung at {median:F1} ms a frame, "
                + $"{slowest:F1} ms in the slowest hundredth (allowed {FrameAllowed}), "
                + $"of which {steps[steps.Count * 99 / 100]:F1} ms before drawing"));
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{Sorted} cards: sorted and filtered in {sort:F1} ms (allowed {SortAllowed})"));
            IsFast = open <= OpenAllowed && slowest <= FrameAllowed && sort <= SortAllowed;
            window.Close();
        }

        IEnumerator Open()
        {
            BaseController.Instance!.OnTransitionSceneStart(SceneType.CardMaterialSelection);
            yield return Until(nameof(SceneType.CardMaterialSelection));
            // Searches anew at each call, since the tiles may appear while the wait below is going
            // on.
            List<CardViewParts> Tiles() => World.Find<CardListScrollView>()!.Node.FindAllDown<CardViewParts>();
            // The count must be checked too: TrueForAll is true for an empty list and would end
            // the wait before any card is there.
            yield return Wait.Until(() => Tiles() is { Count: > 0 } shown && shown.TrueForAll(static card => card.IsCardSpriteLoaded));
        }

        IEnumerator Fling()
        {
            var list = World.Find<CardListScrollView>()!.Get<RecyclingList>()!;
            // Drops the frames of the opening and of the waits, so that only the fling is
            // evaluated.
            frames.Clear();
            steps.Clear();
            for (var i = 0; i < Frames; i++)
            {
                // The direction turns every 100 frames: 0 to 99 go one way, 100 to 199 the other.
                // Setting the speed in each frame keeps it from fading.
                list.Velocity = new Vector2(0, i / 100 % 2 == 0 ? 6000 : -6000);
                yield return null;
            }
        }

        /// <summary>
        /// The name alone is not enough, as the scene may still be loading behind the mask. The
        /// controller can be missing during a change, which counts as not yet there.
        /// </summary>
        IWait Until(string scene) => Wait.Until(() => BaseController.Instance?.Scene?.Name == scene && IsReady());
        static bool IsReady() => BaseController.IsLoadCommonScene && !EventMask.Instance!.IsLoading();

        static CardDataRecord[] Cards(int count)
        {
            // Cards go through the kinds in turn and through levels 1 to 40, so card 40 has level
            // 1 again. At least one kind must be stored, or the remainder fails.
            var kinds = Rdb.Instance.GetDataSync<CardMstRecord>();
            CardDataRecord Card(int i) =>
                new() { cardDataId = i + 1, cardMstId = kinds[i % kinds.Count].id, level = i % 40 + 1, maxLevel = 40 };
            return [.. Enumerable.Range(0, count).Select(Card)];
        }

        static double Sort()
        {
            var setting = new CardListSettingModel(new()
            {
                isAttributeFire = true,
                isRarityFour = true,
                isRoleSupport = true,
                isTeamRowan = true,
                isTeamMaple = true,
                isCardTypeMember = true,
            });
            // The models are made before the clock starts; only sorting and filtering are timed.
            var cards = CardModelRepository.Instance.GetCardModelList(Cards(Sorted));
            var user = UserModelRepository.Instance.GetOwn();
            var begun = Stopwatch.GetTimestamp();
            // Count makes the filter look at every card within the measured time; the number
            // itself is not needed.
            _ = CardLineup.Sort(cards, CardSortingType.Level, CardOrderType.Descending).Count(card => setting.IsRefined(card, user));
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }
    }
}
