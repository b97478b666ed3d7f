namespace Game.Upgrades.Prayer;

/// <summary>A card with its price. It hands drags on to the pages that it lies on.</summary>
public sealed class PrayerCard : UIDraggablePagesClicker
{
    public Card card = null!;
    public Label lab_count = null!;
    public ViewObject tex_candle = null!;
    public ViewObject spr_gems = null!;
    public ViewObject go_chooseBox = null!;
    public Action<PrayerCard>? OnCardClick;

    [NotCopied]
    public PrayCardItemVo? prayCardVo { get; private set; }

    public void SetContent(PrayCardItemVo? offer, bool isCandle, bool isChosen)
    {
        prayCardVo = offer;
        SetActive(offer != null);
        if (offer == null)
            return;
        card.SetDecorator(GDSProxy.Instance.gds_GetDeckItemVO(offer.cardId));
        lab_count.Text = Utils.IntToString(offer.candleMax);
        tex_candle.Active = isCandle;
        spr_gems.Active = !isCandle;
        go_chooseBox.Active = isChosen;
    }

    /// <summary>A cell doesn't wait for a second click.</summary>
    protected override void OnClick() => OnCardClick?.Invoke(this);

    public override void OnDragging()
    {
        Pointer.ClickNeedsStillness = true;
        base.OnDragging();
    }
}
