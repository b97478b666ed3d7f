namespace Game.Events.Donations;

/// <summary>A card of the repair list: its slot completes it, the button below gives it up for a refund.</summary>
public sealed class DonateRepairItem : Component
{
    public DonateCardItem slot = null!;
    public ViewObject go_refund = null!;
    public Label lab_refund = null!;

    [NotCopied]
    public DonateRepairItemVO? Repair { get; private set; }

    private static DonateCardsProxy Donations => DonateCardsProxy.Instance;

    public void SetContent(DonateRepairItemVO? repair, int finishTimes)
    {
        Repair = repair;
        if (repair != null)
        {
            repair.cardInfo = Donations.FindCardItemVO(repair.cardId);
            repair.cardInfo?.gems = repair.gems;
        }

        go_refund.Active = repair is { refund: not 0, cardInfo.IsNotClaimed: true };
        lab_refund.Text = Utils.IntToString(repair?.refund ?? 0);
        slot.SetContent(repair?.cardInfo, finishTimes, takesCards: false, takesGems: true);
    }

    protected override void Created() => slot.OnDonate += OnRepairClick;

    private void OnRepairClick(DonateCardItemVO card)
    {
        if (slot.CanClaim)
        {
            Donations.RepairCard(card.cardId);
        }
        else
        {
            ConfirmationExtension.GetConfirmationVO("cardDonate.hint.retroConfirm", Utils.IntToString(card.gems))
                .SetOkClickHandler(() => Donations.RepairCard(card.cardId))
                .ShowConfirmView();
        }
    }

    private void OnRefundClick()
    {
        if (Repair is not { } repair)
            return;
        ConfirmationExtension.GetConfirmationVO("cardDonate.hint.refundConfirm", Utils.IntToString(repair.refund))
            .SetOkClickHandler(() => Donations.RefundCard(repair.cardId))
            .ShowConfirmView();
    }
}
