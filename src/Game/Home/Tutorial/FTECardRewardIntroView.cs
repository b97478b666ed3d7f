namespace Game.Home.Tutorial;

/// <summary>Shows the card that the tutorial gives, over the home screen.</summary>
public sealed class FTECardRewardIntroView : Component
{
    private const int RewardCard = 92;

    public CardSimple CardPrefab = null!;
    public ViewObject CardRoot = null!;
    public Label cardName = null!;
    public FTECardRewardIntroViewTrigger ContinueButton = null!;

    private CardSimple? Card;
    private DeckItemVO? CardVO;

    /// <summary>The player has seen enough; whoever made the view takes it away.</summary>
    public event EventHandler<SimpleEventArgs>? ResourceReleaseHandle;

    public void SetCard(DeckItemVO? card)
    {
        Card ??= CardPrefab.Copy(CardRoot, new Vector3(0, 0, -1));
        Card.SetContent(card);
        cardName.Text = card?.Name ?? "";
        CardVO = card;
    }

    public void Release()
    {
        SetActive(false);
        ResourceReleaseHandle?.Invoke(Object, new SimpleEventArgs());
    }

    public void OnCardClick()
    {
        // The large card would hide the button that the running step waits for.
        if (CardVO != null && !FTEMediator.bIsInFTEScreen)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_CARD_DETAIL, CardVO);
    }

    // The dark ground goes with the view, for the large card has none in front of it.
    protected override void Enabled() => MainContainer.ShowScreenMask(true);

    protected override void Disabled() => MainContainer.ShowScreenMask(false);

    protected override void FirstFrame() => SetCard(GDSProxy.Instance.gds_GetDeckItemVO(RewardCard));
}
