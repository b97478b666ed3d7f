namespace Game.Events.Donations;

/// <summary>The donation stand: its slots and the time left, with the card picker and the repair list as windows above it.</summary>
[StartupView(150, DonateCardsMediator.NAME, Template = "Views/Events/Donation")]
public sealed class DonateCardsModule : Component
{
    public Label about = null!;
    public DonateCardItem[] donateCard = [];
    public CountDown timeCountDown = null!;
    public PrayerCardsView cardsInfoPrefab = null!;
    public DonateRepairView repairPrefab = null!;

    private DonateCardsVO donateCardsVO = new();
    private PrayerCardsView? cardsInfoView;
    private DonateRepairView? repairView;
    private IShowView? curSecondView;
    private int curSelectPosition;

    /// <summary>With the card's id and the slot's position.</summary>
    public event Action<int, int>? OnBeginDonateCard;

    public event Action<int>? OnDonateCard;

    /// <summary>From now on cards can only be completed or refunded.</summary>
    public event Action? DonationsEnded;

    private bool timeUp => donateCardsVO.endCountDown < 1;

    public void SetContent(DonateCardsVO cards)
    {
        donateCardsVO = cards;
        RefreshCards();
        CountDown("eventTime.eventLasted", cards.endCountDown, EndDonations);
    }

    /// <summary>Shows the slots as the list has them now.</summary>
    public void RefreshCards()
    {
        about.Text = DataStr.getString(timeUp ? "error.10940" : "cardDonate.about");
        for (int i = 0; i < donateCard.Length; i++)
        {
            donateCard[i].SetContent(
                donateCardsVO.donateCards.ElementAtOrDefault(i), donateCardsVO.finishTimes, takesCards: !timeUp, takesGems: !timeUp);
        }
    }

    public void RefreshRepairCard(DonateRepairItemVO repair)
    {
        repairView?.Refresh(repair, donateCardsVO.finishTimes);
        RefreshCards();
    }

    public void ShowCardsInfo(DonateCardsInfo selection)
    {
        var picker = cardsInfoView = Open(cardsInfoView, cardsInfoPrefab);
        picker.OnPrayerClick = OnCardChosen;
        picker.SetButtonLabel(DataStr.getString("cardDonate.button.donate"));
        picker.SetItemCostId(candles: false);
        PrayCardItemVo[] cards =
            [.. (selection.donateCards ?? []).Select(card => new PrayCardItemVo { cardId = card.cardId, candleMax = card.gems })];
        picker.SetContent(new PrayCardsVo { prayCards = cards }, hasPrayer: false);
    }

    public void ShowRepairView(DonateRepairVO repairs) =>
        (repairView = Open(repairView, repairPrefab)).SetContent(repairs, donateCardsVO.finishTimes);

    protected override void Created()
    {
        foreach ((int position, var slot) in donateCard.Index())
        {
            slot.OnCardSelected += () => Select(position);
            slot.OnDonate += Donate;
        }
    }

    protected override void Disabled() => curSecondView?.ShowView(false);

    private static void GoHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private T Open<T>(T? window, T template) where T : Component, IShowView
    {
        if (window == null)
        {
            var made = window = template.Copy(Object, template.LocalPosition);
            made.OnShow = isShown =>
            {
                curSecondView = isShown ? made : null;
                MainContainer.ShowScreenMaskWithCounter(made, isShown);
            };
        }

        window.ShowView(true);
        return window;
    }

    private void CountDown(string key, int seconds, Action ended) =>
        timeCountDown.SetString(DataStr.getString(key) + " : ", "").SetCountDown(seconds, _ => ended());

    private void EndDonations()
    {
        donateCardsVO.endCountDown = 0;
        RefreshCards();
        DonationsEnded?.Invoke();
        CountDown("eventTime.interfaceLasted", donateCardsVO.hideCountDown, () =>
        {
            ConfirmationExtension.Tell("error.10897");
            GoHome();
        });
    }

    private void Select(int position)
    {
        curSelectPosition = position;
        ApplicationFacade.Instance.SendNotification(DonateCardsMediator.GET_CARDS_INFOR);
    }

    /// <summary>The picker stays open until the choice is confirmed.</summary>
    private bool OnCardChosen(PrayCardItemVo chosen)
    {
        if (donateCardsVO.donateCards.Any(card => card?.cardId == chosen.cardId))
        {
            ConfirmationExtension.Tell("error.10939");
            return false;
        }

        ConfirmationExtension.GetConfirmationVO("cardDonate.hint.selectConfirm").SetOkClickHandler(() =>
        {
            OnBeginDonateCard?.Invoke(chosen.cardId, curSelectPosition);
            cardsInfoView?.ShowView(false);
        }).ShowConfirmView();
        return false;
    }

    private void Donate(DonateCardItemVO card)
    {
        if (card.CanClaim(donateCardsVO.finishTimes))
        {
            OnDonateCard?.Invoke(card.cardId);
        }
        else if (timeUp)
        {
            ConfirmationExtension.Tell("error.10940");
        }
        else
        {
            ConfirmationExtension.GetConfirmationVO("cardDonate.hint.donateConfirm", Utils.IntToString(card.gems))
                .SetOkClickHandler(() => OnDonateCard?.Invoke(card.cardId))
                .ShowConfirmView();
        }
    }

    private void OnHomeClick() => GoHome();
}
