using System.Collections;

namespace Game.Cards.Reveals;

/// <summary>
/// The board on which the cards of a summon gather. Rare ones show themselves before they fly to their place; the first
/// card does so in any case, for the chest opens for it.
/// </summary>
public sealed class MultiNewCardView : Component
{
    public const int RareCardStar = 7;

    /// <summary>This many fill two rows of the board; there they have room to be larger.</summary>
    private const int TwoRows = 10;

    private const float TwoRowsZoom = 1.3f;

    public GachaSummonButton retryBtn = null!;

    /// <summary>Light up the places of rare cards.</summary>
    public List<ViewObject> rareCardsEff = [];

    public List<Card> cardList = [];
    public Table places = null!;

    /// <summary>Shows a card in the middle; the flag says whether the chest opens for it.</summary>
    [SetByCode] public Action<DeckItemVO, bool>? SpinOutAnimationHandler;

    private readonly float duration = 0.2f;
    private readonly float nextCardWaitTime = 0.1f;
    private readonly float cardShowTime = 0.5f;
    private readonly Vector3 miniCardScale = new(0.35f);

    private GetNewCardView view = null!;
    private Card flyEffCard = null!;
    private DeckItemVO[] newCards = [];

    /// <summary>How many cards have reached their places.</summary>
    private int placed;

    private bool isCardOut;

    /// <summary>All cards have reached their places.</summary>
    public event Action? OnAllCardDone;

    public int Size => cardList.Count;

    /// <summary>Cards are still on their way to their places.</summary>
    public bool IsGathering { get; private set; }

    public void Init(GetNewCardView owner)
    {
        view = owner;
        flyEffCard = owner.FlyingCard;
        view.onAnimationFinished += () => isCardOut = true;
    }

    public void SetContent(DeckItemVO[] cards)
    {
        newCards = cards;
        placed = 0;
        SetActive(true);
        for (int i = 0; i < Size; i++)
        {
            cardList[i].SetActive(i < cards.Length);
            cardList[i].SetDecorator(cards.ElementAtOrDefault(i));
        }

        // While all places are there the layout knows where each of them is.
        places.LocalScale = new Vector3(cards.Length > TwoRows ? 1 : TwoRowsZoom);
        places.Reposition();
        SetRetryBtn();
        retryBtn.SetActive(false);
        cardList.ForEach(static card => card.SetActive(false));
        rareCardsEff.ForEach(static light => light.Active = false);
        LetOpenProfiles(false);
        IsGathering = true;
        StartRoutine(Gather());
    }

    public void SetRetryBtn() => retryBtn.SetContent(ProxyManager.GetProxy<GachaProxy>()?.LastGachaItem);

    public void Release()
    {
        StopRoutines();
        IsGathering = false;
        newCards = [];
        placed = 0;
        cardList.ForEach(static card => card.mData = null);
    }

    /// <summary>Puts all cards at their places at once.</summary>
    public void ShowAll()
    {
        StopRoutines();
        while (placed < newCards.Length)
            Place();
        EndFlight(Vector3.Zero);
        Finish();
    }

    protected override void Enabled()
    {
        // Something covered the board while it filled.
        if (IsGathering)
            ShowAll();
    }

    private IEnumerator Gather()
    {
        while (placed < newCards.Length)
        {
            var next = newCards[placed];
            if (placed == 0 || next.star >= RareCardStar)
            {
                isCardOut = false;
                SpinOutAnimationHandler?.Invoke(next, placed == 0);
                while (!isCardOut)
                    yield return null;
                yield return Wait.Seconds(cardShowTime);
                yield return StartRoutine(FlyTo(cardList[placed].Object));
            }

            Place();
            if (placed < newCards.Length)
                yield return Wait.Seconds(nextCardWaitTime);
        }

        Finish();
    }

    private IEnumerator FlyTo(ViewObject place)
    {
        var card = flyEffCard.Object;
        var start = card.LocalPosition;
        var end = card.Parent!.ToLocalPoint(place.Position) with { Z = start.Z };
        for (float time = 0; time < duration; time += Clock.FrameTime)
        {
            float part = time / duration;
            card.LocalPosition = Vector3.Lerp(card.LocalPosition, end, part);
            card.LocalScale = Vector3.Lerp(Vector3.One, miniCardScale, part);
            yield return null;
        }

        EndFlight(start);
    }

    private void EndFlight(Vector3 home)
    {
        flyEffCard.LocalPosition = home;
        flyEffCard.LocalScale = Vector3.One;
        flyEffCard.SetActive(false);
    }

    private void Place()
    {
        var card = cardList[placed];
        card.SetActive(true);
        if (newCards[placed].star >= RareCardStar && rareCardsEff.Find(static light => !light.Active) is { } light)
        {
            light.Position = card.Position with { Z = light.Position.Z };
            light.Active = true;
        }

        placed++;
    }

    private void Finish()
    {
        IsGathering = false;
        retryBtn.SetActive(true);
        LetOpenProfiles(true);
        OnAllCardDone?.Invoke();
    }

    private void LetOpenProfiles(bool isAllowed) => cardList.ForEach(card => card.TouchToOpenCardProfile = isAllowed);

    private void OnRetry() => ApplicationFacade.Instance.SendNotification(GachaPanelMediator.RETRY_GACHA);
}
