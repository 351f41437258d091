/*
 * Ties one entry of the draw's log to the master data and pictures gathered for it. The kind is
 * worked out from the log on each read, while the rest is filled in by the loaders and may stay
 * null, so whoever shows it needs a fallback.
 */
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Gacha;

public sealed partial class GachaAnimationView
{
    /// <summary>One drawn object with its pictures, each of which may be late or never come.</summary>
    sealed class DownloadInfo(GachaDetailLogModel log)
    {
        public GachaDetailLogModel Log => log;
        public bool IsCard => log.ObjectType is ObjectType.Card or ObjectType.RareCard;
        public bool IsItem => log.ObjectType is ObjectType.Item or ObjectType.RareItem;
        public bool IsCurrency => log.ObjectType is ObjectType.Money or ObjectType.CurrentCoin or ObjectType.FreeCoin;
        public bool IsThing => IsItem || IsCurrency;

        public CardMstModel? Card { get; set; }
        public ItemMstModel? Item { get; set; }
        /// <summary>
        /// Looked up anew on each read; without a card it asks for id 0.
        /// </summary>
        public QiraMemberMstModel? Member => QiraMemberMstModelRepository.Instance.GetByQiraMemberId(Card?.QiraMemberMstId ?? 0);

        // of the card's large picture
        public bool IsDownload { get; set; }
        /// <summary>
        /// IsDownload isn't taken back at the end, so a running download is one with IsDownload set
        /// and this not.
        /// </summary>
        public bool IsFinish { get; set; }
        public double Seconds { get; set; }

        public MixImageHolder? Face { get; set; }
        public Sprite? Silhouette { get; set; }
        public Sprite? NamePlate { get; set; }
        public Sprite? Thing { get; set; }
    }
}
