namespace Game.Upgrades.Enhance;

/// <summary>A cell of a <see cref="FollowerSlot"/>: a feeder's art, or an empty ground.</summary>
public sealed class TrashCard : UIClicker
{
    public Picture icon = null!;
    public ViewObject bgCon = null!;

    [NotCopied]
    public DeckItemVO? data { get; private set; }

    public void SetContent(DeckItemVO? card)
    {
        data = card;
        bgCon.Active = card == null;
        if (card == null)
            CardUtils.SetCardNull(icon);
        else
            CardUtils.SetCard_126(icon, Utils.IntToString(card.imgID), Pivot.TopLeft, false);
    }

    public override void OnSingleClick()
    {
        if (data != null)
            base.OnSingleClick();
    }

    public override void OnDbClick()
    {
        base.OnDbClick();
        if (data != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, data);
    }
}
