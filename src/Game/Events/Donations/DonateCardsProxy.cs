namespace Game.Events.Donations;

/// <summary>The donation's slots. <see cref="Data"/> is up to date before anybody hears of a change.</summary>
[StartupModel(69)]
public sealed class DonateCardsProxy() : BaseModuleProxy(NAME)
{
    public const string NAME = "DonateCardsProxy";

    private DonateCardsInfo? cardsInfo;

    public static DonateCardsProxy Instance => ProxyManager.GetProxy<DonateCardsProxy>()!;

    public new DonateCardsVO? Data { get; private set; }

    public void GetCards() => Ask<DonateCardsVO>("DonateCardsService.getCards", [], reply =>
    {
        reply.hideCountDown -= Math.Max(reply.endCountDown, 0);
        Data = reply;
        SendNotification(DonateCardsMediator.GET_CARDS, reply);
    });

    /// <summary>The selection is fetched once in a visit.</summary>
    public void GetCardsInfo()
    {
        if (cardsInfo != null)
        {
            SendNotification(DonateCardsMediator.GET_CARDS_INFOR, cardsInfo);
            return;
        }

        Ask<DonateCardsInfo>("DonateCardsService.getCardInfo", [], reply => SendNotification(DonateCardsMediator.GET_CARDS_INFOR, cardsInfo = reply));
    }

    public void BeginDonateCard(int cardId, int cardPosition)
    {
        var place = new Dictionary<string, string?>(About(cardId)) { ["pos"] = Utils.IntToString(cardPosition) };
        Ask<DonateSingleCardVO>("DonateCardsService.start", place, reply =>
        {
            if (Data?.donateCards is not { } slots)
                return;
            while (slots.Count <= cardPosition)
                slots.Add(null);
            slots[cardPosition] = reply.donateCard;
            SendNotification(DonateCardsMediator.REFRESH_SINGLE_CARD, new DonateCardBeginVO(reply.donateCard, cardPosition));
        });
    }

    public void DonateCard(int cardId) => PayOrClaim<DonateSingleCardVO>("DonateCardsService.donate", cardId, reply =>
    {
        SoundHelper.PlaySFX(SoundName.GVG_BUILDING_DONATE);
        UpdateCardItemVO(reply.donateCard);
        SendNotification(DonateCardsMediator.REFRESH_SINGLE_CARD, reply);
    });

    public void Claim(int cardId) => Ask<DonateSingleCardVO>("DonateCardsService.claim", About(cardId), reply =>
    {
        UpdateCardItemVO(reply.donateCard);
        ConfirmationExtension.Tell("cardDonate.hint.claim");
        SendNotification(DonateCardsMediator.CLAIM_CARD, reply);
    });

    public void GetRepairInfo() => Ask<DonateRepairVO>(
        "DonateCardsService.getRepairInfo", [], reply => SendNotification(DonateCardsMediator.SHOW_REFUND_REPAIR, reply));

    public void RepairCard(int cardId) => PayOrClaim<DonateSingleRepairItemVO>("DonateCardsService.repair", cardId, reply =>
    {
        UpdateCardItemVO(reply.donateCard);
        SendNotification(DonateCardsMediator.REFRESH_REPAIR_SINGLE_CARD, reply);
    });

    public void RefundCard(int cardId) => Ask<BaseVO>("DonateCardsService.refund", About(cardId), _ =>
    {
        if (FindCardItemVO(cardId) is not { } card)
            return;
        card.claimed = DonateCardItemVO.DONATE_CARD_REFUND;
        var refunded = new DonateSingleRepairItemVO { donateCard = card, repairCard = new DonateRepairItemVO { cardId = cardId } };
        SendNotification(DonateCardsMediator.REFRESH_REPAIR_SINGLE_CARD, refunded);
        SendNotification(DonateCardsMediator.REFRESH_SINGLE_CARD, new DonateSingleCardVO { donateCard = card });
    });

    public bool IsFinished(int cardId) => FindCardItemVO(cardId)?.IsFinished(Data!.finishTimes) == true;

    public DonateCardItemVO? FindCardItemVO(int cardId) => Data?.donateCards.Find(card => card?.cardId == cardId);

    public override void Release() => (Data, cardsInfo) = (null, null);

    private void UpdateCardItemVO(DonateCardItemVO? card)
    {
        if (card != null && Data?.donateCards.FindIndex(known => known?.cardId == card.cardId) is >= 0 and int slot)
            Data.donateCards[slot] = card;
    }

    /// <summary>Asks for something that costs the card's gems. A finished card is claimed instead.</summary>
    private void PayOrClaim<T>(string action, int cardId, CompleteCallBack<T> done) where T : BaseVO
    {
        if (IsFinished(cardId))
            Claim(cardId);
        else if (FindCardItemVO(cardId) is { } card && PlayerInfoProxy.Instance!.HaveEnoughGems(card.gems))
            Ask(action, About(cardId), done);
    }

    private static Dictionary<string, string?> About(int cardId) => new() { ["cardId"] = Utils.IntToString(cardId) };
}
