using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Item;
using Duzoru.AssetBundle.Object;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.MyPage;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using Zephan;

namespace Duzoru.View.MyPage;

/// <summary>What the four bonuses share: a frame, today's reward in large, and a tap anywhere that leads to the next.</summary>
public abstract partial class BaseLoginBonusPopup : PopupView, IReads<LoginBonusPopupData>
{
    public const int RewardNum = 2, StandardRewardNum = 3;
    public const string NowState = "Now", ShakeTrigger = "ShakeTrigger", NowTrigger = "NowTrigger", AlreadyTrigger = "AlreadyTrigger";

    const float CardTilt = -15, CardDrop = 4;

    static readonly Vector2 CardSize = new(222, 296);

    [Authored] Image frame = null!;
    [Authored] Text titleText = null!;
    [Authored] protected Image headerItemIcon = null!;

    /// <summary>One for each slot of a day.</summary>
    [Authored] Text[] headerGetTexts = [];

    Action? afterAct;

    /// <summary>In the order of their days; nothing for a bonus without a sheet.</summary>
    public virtual Animator[]? StampAnimators => null;

    protected LoginBonusPopupData Bonus { get; private set; } = null!;

    protected int DayCount => Bonus.currentLoginBonusData.DayCount;

    protected List<LoginBonusRewardMstModel> Days => Bonus.currentLoginBonusRewardMstList;

    protected LoginBonusRewardMstModel? Today => Days.Find(day => day.DayCount == DayCount);

    protected LoginBonusRewardMstModel? LastDay => Days.OrderBy(static day => day.DayCount).LastOrDefault();

    /// <param name="action">Called when the popup has come to rest.</param>
    public void BaseShow(Node container, LoginBonusPopupData data, Action? action) => (Bonus, afterAct) = (data, action);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not LoginBonusPopupData bonus) return;
        BaseShow(container, bonus, OnShown);
        base.Show(container, data, action + afterAct);
        titleText.Content = bonus.currentLoginBonusMst.Title ?? "";
        frame.Sprite = bonus.assetSprite ?? frame.Sprite;
        // the template is filled with samples
        headerItemIcon.Enabled = false;
        foreach (var text in headerGetTexts) text.Content = "";
        Fill();
    }

    /// <summary>Through the scene's queue, which would otherwise wait for ever.</summary>
    public override void Close() => Get<HideLoginBonusPopupButton>()!.OnPointerClick(World.Pointer);

    public Text? GetText(int n) => headerGetTexts.ElementAtOrDefault(n);

    public void SetItemIcon(Sprite? sprite)
    {
        headerItemIcon.Sprite = sprite;
        headerItemIcon.Enabled = sprite != null;
    }

    protected abstract void Fill();

    protected virtual void OnShown() { }

    /// <summary>Names the day's first two rewards, and pictures the first.</summary>
    protected void FillHeader()
    {
        if (Today is not { } today) return;
        for (var n = 0; n < RewardNum; n++) GetText(n)?.Content = TodayRewardText(today, TodayRewardType(today, n), n) ?? "";
        ShowLarge(today.Slot(0));
    }

    protected void ShowLarge(Reward reward)
    {
        if (reward.Card is not { } card)
        {
            Run(LoadLarge(reward, SetItemIcon));
            return;
        }
        ShowCard(card, headerItemIcon);
        var area = headerItemIcon.Node.Area!;
        (area.Size, area.AnchoredPosition) = (CardSize, area.AnchoredPosition - new Vector2(0, CardDrop));
        area.Node.Turn = new Vector3(0, 0, CardTilt);
    }

    protected void ShowCard(CardMstModel card, Image image) =>
        Run(CardAssetLoader.Instance.LoadCardLSprite(card, picture => Put(picture, image)));

    /// <summary>Calls back only for items, crystals and gold.</summary>
    protected static IEnumerator LoadLarge(Reward reward, Action<Sprite?> callback) => reward switch
    {
        { Item: { } item } => ItemAssetLoader.Instance.LoadItemLSprite(item, callback),
        { IsCrystal: true } => ObjectAssetLoader.Instance.LoadLSprite(ObjectAssetLoader.Type.Crystal, callback),
        { Type: ObjectType.Money } => ObjectAssetLoader.Instance.LoadLSprite(ObjectAssetLoader.Type.Gold, callback),
        _ => ZephanCoroutine.Empty(),
    };

    /// <summary>The member's picture may come after the popup has gone.</summary>
    internal static void ShowMember(List<QiraMemberMstModel> members, int qiraMemberMstId, Image image)
    {
        image.Enabled = false;
        if (members.Find(member => member.QiraMemberMstId == qiraMemberMstId) is { } shown)
            QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(shown, picture => Put(picture, image));
    }

    static void Put(MixImageHolder picture, Image image)
    {
        if (!image.IsAlive()) return;
        picture.SetImage(image);
        image.Enabled = picture.ImageSprite != null;
    }
}
