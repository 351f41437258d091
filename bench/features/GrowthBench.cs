/*
 * Opens the merge screen and merges again and again, noting the opening time and the resident
 * memory of each round, then lets ScreenBench time the frames of the cut-ins. Stock prepares each
 * round on the server and copies the result to the client. MergeAgainAndAgain does the rest
 * through the visit, without waiting for real time where Hurry can be used.
 */
using System.Diagnostics;
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.View.Card;
using Duzoru.View.Card.RecommendPopup;
using LumoCommon.Core.Local;
using Server;
using Server.Cards;
using World = Engine.World;

namespace Bench;

/// <summary>Merges twenty times with a full box, then plays every cut-in in a real window.</summary>
static class GrowthBench
{
    const int Player = 1001, Box = 400, Materials = 20, Merges = 20, Base = 3191, FirstLesson = 1010;

    public static async Task<int> Run()
    {
        await Visit.As(AccountKind.Veteran, "CardMenu", MergeAgainAndAgain);
        Console.WriteLine("each cut-in is allowed 3 yardsticks:");
        return await ScreenBench.Run(["bench/steps/growth.steps"], static () => World.Current.Find<GrowthCutin>()?.GetType().Name);
    }

    static void MergeAgainAndAgain(Visit visit)
    {
        var (openings, memory) = (new List<double>(), new List<double>());
        for (var i = 0; i < Merges; i++)
        {
            // Each round gets its own base and materials, and gets them before the clock starts.
            var materials = Stock(visit.Server);
            var begun = Stopwatch.GetTimestamp();
            BaseController.Instance!.OnTransitionSceneStart<CardMergeController>(
                "CardMerge", new CardMergeController.InitialData(materials, isFromCardMenu: false), null, BaseController.TransitionTime);
            var merge = visit.Arrive<CardMergeController, CardMergeConfirmButton>();
            openings.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);

            merge.OnExecute();
            // The second call to OnExecute has to wait until the touch button is there.
            visit.Hurry(until: () => visit.World.Find<TouchScreenButton>() != null);
            merge.OnExecute(isLvMax: false);
            visit.Arrive<CardMergeController, CardMaterialRecommendButton>();
            // Read once the round is back at the selection of materials, so that all readings are
            // taken at the same point.
            memory.Add(Visit.ResidentMegabytes());
        }
        // Entry 10 of the 20 sorted times. For memory the second merge is the base, as the first
        // still loads what later ones reuse.
        TownBench.Tell($"the merge screen with {Materials} of {Box} cards stands after", openings.Order().ElementAt(Merges / 2), 500);
        Console.WriteLine(FormattableString.Invariant(
            $"resident after {Merges} merges: {memory[^1]:F0} MB (allowed what it was after the second: {memory[1]:F0})"));
    }

    /// <summary>Gives the player a new base card and new materials, in a box that is full.</summary>
    static int[] Stock(LocalServer server)
    {
        // All changes to the box are made in one run on the server's world, which hands out the
        // ids the client needs.
        var (baseId, materials, box) = server.World.Run(() =>
        {
            var cards = new Cards(new Call(server, "/bench", null, null).As(Player));
            // The base comes first because it takes a place too. Fillers then go up to 380 cards,
            // which leaves room for the 20 lessons: a box of 350 with its base gets 30 fillers.
            var fresh = cards.Give(Base).Id;
            while (cards.Box.Cards.Count < Box - Materials) cards.Give(FirstLesson);
            // a lesson of each member, so that no two slots share a picture
            int[] lessons = [.. Enumerable.Range(0, Materials).Select(i => cards.Give(FirstLesson + 10 * i).Id)];
            return (fresh, lessons, cards.All.ToArray());
        }, changes: true);
        // The client did not ask for these cards, so its own store is replaced with the server's
        // box and the base is noted there. Both must be done before the merge screen opens.
        Rdb.Instance.Replace(box);
        Kvs.Instance.SetData(new CardMergeBaseValue { cardDataId = baseId });
        return materials;
    }
}
