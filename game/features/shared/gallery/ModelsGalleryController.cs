/*
 * Fills a tabbed screen with samples of shared views, partly from loaded data and partly made up.
 * OnStarted runs Begin, which waits for cards and items, fills the pages and only then sets up the
 * tabs. The paged coach list and the ranking both read the list that ShowCoaches makes, so that
 * has to be there before ChangePage is called.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.EventHandler.Common;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.Controller.Common;

/// <summary>Shows the pieces that many features put their screens together from, to look at and to try.</summary>
public sealed class ModelsGalleryController : BaseController, IPagingEventHandler
{
    /// <summary>
    /// CoachCount has to be a multiple of PerPage, since ChangePage takes only full pages: 1000 /
    /// 20 gives 50.
    /// </summary>
    const int CoachCount = 1000, PerPage = 20, OwnPlace = 4, StampedBefore = 3, Price = 250;

    static readonly Reward[] everyKind =
    [
        new(ObjectType.Item, 2, 3), new(ObjectType.Card, 3191), new(ObjectType.Money, 0, 12345), new(ObjectType.RareItem, 12),
        new(ObjectType.RareCard, 9403, 2), new(ObjectType.FreeCoin, 0, 300), new(ObjectType.Job, 7), new(ObjectType.Costume, 4),
        new(ObjectType.Pickup, 2), new(ObjectType.Item, 0),
    ];

    static readonly string[] names = ["ことりコーチ", "<size=300>あ", "もりのくまさんとどんぐりの仲間たち", "Haru", "{0}ゆず"];

    [Authored] TabStrip tabs = null!;
    [Authored] Node[] pages = [];
    [Authored] RewardIcon rewardTile = null!;
    [Authored] Node rewardGrid = null!;
    [Authored] Text heldBefore = null!, heldAfter = null!;
    [Authored] PagingPartsView pager = null!;
    [Authored] RemainingTime[] times = [];
    [Authored] CountUpText counter = null!;
    [Authored] FilteredInputField nameField = null!;
    [Authored] RowList coaches = null!;
    [Authored] RowList ranking = null!;
    [Authored] RowList nothing = null!;
    [Authored] CoverFlow[] flows = [];
    [Authored] Node cover = null!;
    [Authored] StampSheet stamps = null!;

    List<Coach> all = [];
    int stamped = StampedBefore;

    public void Count() => counter.CountTo(counter.Value + 86400);
    /// <summary>
    /// Raised before the press, so the first one after the 3 shown by Begin is number 4.
    /// </summary>
    public void Stamp() => stamps.Press(++stamped, null);

    /// <summary>
    /// The message is put together inside the callback, so it reads the field when the check
    /// answers, not when Submit is called.
    /// </summary>
    public void Submit() => TypedText.Check(nameField.Text!,
        () => OnShowOkPopup($"<color=#ff4f8b>{nameField.Text.Literal()}</color>\nでよろしくね！", null, null));

    public void ChangePage(int page)
    {
        pager.UpdatePageIndex(page);
        // Pages count from 1: page 3 takes the 20 coaches from index 40. GetRange throws for page
        // 0 or 51.
        coaches.Show(all.GetRange((page - 1) * PerPage, PerPage), static (CoachRowView row, Coach coach) => row.Show(coach));
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        // If this is still empty when Begin goes on, the coaches get card 0 and the flows no
        // covers.
        List<CardModel> cards = [];
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, OnShowErrorPopup, isBlock: true);
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, OnShowErrorPopup);
        // The rarest come first, no card twice and at most seven.
        var best = cards.OrderByDescending(static card => card.Rarity).Select(static card => card.CardMstId).Distinct().Take(7).ToArray();
        ShowRewards();
        ShowCoaches(best);
        // Seven cards start at index 3, with three on either side. A flow may ask again for a
        // cover it has filled before, with another index.
        foreach (var flow in flows) flow.Show(cover, best.Length, (node, index) => ShowCard(node, best[index]), first: best.Length / 2);
        stamps.Show(everyKind, stamped);
        tabs.Show(["報酬", "コーチ", "順位", "空っぽ", "カード"], 0, Turn);
        tabs.SetBadge(1, true);
        Turn(0);
    }

    void Turn(int shown)
    {
        // Tabs and pages are matched by position, so the labels in Begin must keep the order of
        // this array.
        foreach (var (index, page) in pages.Index()) page.Active = index == shown;
    }

    /// <summary>
    /// Adds tiles without clearing the grid, so a second call would double them.
    /// </summary>
    void ShowRewards()
    {
        foreach (var reward in everyKind)
        {
            var tile = rewardTile.Node.Copy(rewardGrid);
            tile.Name = reward is { IsItem: true, Item: null } ? "Unknown" : $"{reward.Type}";
            tile.Get<RewardIcon>()!.Show(reward);
        }
        // Nothing is spent, only the two texts are set: 1000 held reads 1000 before and 750 after.
        var crystals = new Reward(ObjectType.FreeCoin).Held;
        heldBefore.Content = crystals.Grouped();
        heldAfter.Content = (crystals - Price).Grouped();
        TimeSpan[] spans = [TimeSpan.FromHours(50), TimeSpan.FromMinutes(200), TimeSpan.FromSeconds(45)];
        // Zip ends with the shorter side, so a fourth time would stay unset.
        foreach (var (time, span) in times.Zip(spans)) time.Show(ServerTime.Now + span);
        counter.Value = UserModelRepository.Instance.GetOwn()?.Money ?? 0;
        nameField.SetMaxCharacterLimit(12);
    }

    void ShowCoaches(int[] cards)
    {
        all = Enumerable.Range(0, CoachCount).Select(index => Somebody(index, cards)).ToList();
        // The player takes index 4, fifth on page 1 and in the ranking. The own id lights the
        // row's mark, while card, role and figure stay made up.
        if (UserModelRepository.Instance.GetOwn() is { } own)
            all[OwnPlace] = all[OwnPlace] with { UserId = own.UserId, Name = own.Name, Level = own.Level, Note = own.Comment };
        pager.SetData(CoachCount / PerPage, isSkipButton: true, pageNum: 1, isInputText: false);
        ChangePage(1);
        // Indexes start at 0 and RankMark counts from 1, hence the 1 added. The figures fall with
        // the index, so the list is already in ranking order.
        ranking.Show([.. all.Index()], static (CoachRowView row, (int Index, Coach Coach) at) => row.Show(at.Coach, at.Index + 1));
        // No entries bring up the list's words for being empty. The unused filler still tells the
        // compiler the row and entry types.
        nothing.Show([], static (CoachRowView row, Coach coach) => row.Show(coach));
    }

    /// <summary>
    /// The same index gives the same coach apart from the access time. Index 7 gets id −7, the
    /// third name, level 113, member 8 and an access 2401 minutes ago; as 7 % 4 is 3, it has no
    /// card and the row falls back to the face. The remainder is never above 0, so no access lies
    /// in the future.
    /// </summary>
    static Coach Somebody(int index, int[] cards) => new(-index, names[index % names.Length], 120 - index % 116)
    {
        CardMstId = index % 4 == 3 || cards.Length == 0 ? 0 : cards[index % cards.Length],
        MemberId = index % 30 + 1,
        Role = (JobRoleType)(index % 3 + 1),
        LastAccess = ServerTime.Now.AddMinutes(-Math.Pow(index, 4) % 200_000),
        Figure = 248_000 - index * 211,
        Note = "夜のギルドバトルによくいます。よろしくお願いします！",
    };

    /// <summary>
    /// The sprite arrives later through the callback, and the cover's own node must hold an Image
    /// to take it.
    /// </summary>
    void ShowCard(Node node, int cardMstId) =>
        Run(CardAssetLoader.Instance.LoadCardSSprite(cardMstId, card => node.Get<Image>()!.Sprite = card));
}
