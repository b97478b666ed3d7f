using System.Collections;

namespace Game.Cards.Reveals;

/// <summary>
/// A chest opens, and a card comes out of it, turning until it shows its face. Further cards follow without the chest;
/// the cards of a large summon gather on a board.
/// </summary>
[StartupView(32, ApplicationFacade.MODULE_GET_NEW_CARD)]
public class GetNewCardView : Component
{
    private const float ChestDelay = 0.5f;

    /// <summary>Until the first card has shown its face.</summary>
    private const float ChestSeconds = 1.05f;

    private static readonly Color Gold = new(1, 0.8f, 0.25f);
    private static readonly Color Violet = new(0.78f, 0.5f, 1);
    private static readonly Color Blue = new(0.5f, 0.74f, 1);
    private static readonly Color Pale = new(1, 0.96f, 0.86f);

    public Card cardPrefab = null!;

    /// <summary>For equipment and for items.</summary>
    public NewReward? equipmentPrefab;

    public NewReward? itemPrefab;
    public ViewObject cardHolder = null!;
    public MultiNewCardView? mulitNewCardViewPrefab;

    public EXT_Texture? bg;
    public EXT_Texture? box_up;
    public EXT_Texture? box_down;
    public EXT_Texture? box_light;
    public EXT_Texture? box_light_big;

    /// <summary>Sinks away when the card is out.</summary>
    public TweenPosition? chest;

    /// <summary>Is seen no more when the lid is up.</summary>
    public TweenScale? lidFront;

    // The lid, the light in the chest, the beam that carries the card, the light that fills the screen, and the card.
    public TweenPosition? box;
    public TweenColor? boxLight0;
    public TweenScale boxLight1 = null!;
    public TweenScale boxLight2 = null!;
    public TweenScale cardScale = null!;
    public TweenRotation cardRotate = null!;

    /// <summary>Fly around a rare card.</summary>
    public ViewObject? sparks;

    /// <summary>Tells what to do.</summary>
    public Label tip = null!;

    /// <summary>Tells where the card will be found.</summary>
    public ViewObject labelPrompt = null!;

    /// <summary>The ground; a touch on it takes the player further.</summary>
    public TouchBox bgClicker = null!;

    /// <summary>The thing comes from a quest or a battle.</summary>
    [SetByCode] public bool showPrompt;

    private Card card = null!;
    private NewReward? equipment;
    private NewReward? item;
    private MultiNewCardView? mulitNewCardView;

    /// <summary>The card can't be seen yet.</summary>
    private bool isOpening;

    private bool isCardOut;
    private bool isRare;

    /// <summary>The player wants to go on.</summary>
    public event Action? onClick;

    public event Action? onChestOpen;
    public event Action? onCardOut;
    public event Action? onAnimationFinished;
    public event Action<bool>? onShowSideBar;

    /// <summary>Several cards are on show, or on their way.</summary>
    public bool isMulitShow { get; private set; }

    /// <summary>How many cards fit onto the board.</summary>
    public int BoardSize => mulitNewCardViewPrefab?.Size ?? 0;

    public ViewObject CardObject => card.Object;

    internal Card FlyingCard => card;

    /// <param name="shown">A card, equipment or a reward; an array of cards for the board.</param>
    /// <param name="firstIn">The chest opens first.</param>
    public void SetContent(object shown, bool firstIn)
    {
        isMulitShow = firstIn && shown is DeckItemVO[] { Length: > 1 } cards && MultiNewCard(cards);
        if (isMulitShow)
            return;
        Release();
        SetInnerContent(shown, firstIn);
        bgClicker.ShowNew(firstIn ? ChestSeconds : 0);
    }

    /// <summary>Clears the stage.</summary>
    public void Release()
    {
        if (mulitNewCardView.IsAlive())
        {
            mulitNewCardView.Release();
            mulitNewCardView.SetActive(false);
        }

        ResetCard();
    }

    /// <summary>The player's summon stones have changed.</summary>
    public void RefreshSummonStone() => mulitNewCardView.OrNone()?.SetRetryBtn();

    public void SetCardClickHandler(EventHandler<SimpleEventArgs> handler) => card.clickHandler += handler;

    public void BeginAnim() => StartRoutine(PlayAnim());

    public void SpinOutCard()
    {
        isOpening = true;
        isCardOut = true;
        cardScale.SetActive(true);
        cardScale.PlayForward();
        cardRotate.PlayForward();
        onCardOut?.Invoke();
    }

    /// <summary>Opens the chest. Its lid calls <see cref="OnLight"/> when it is up.</summary>
    protected virtual void OpenBox()
    {
        box?.PlayForward();
        lidFront?.PlayForward();
        boxLight0?.PlayForward();
        onChestOpen?.Invoke();
    }

    protected void OnLight()
    {
        boxLight1.SetActive(true);
        boxLight1.PlayForward();
        SpinOutCard();
    }

    protected override void Created()
    {
        card = cardPrefab.Object.Copy(cardHolder).Get<Card>()!;
        card.TouchToOpenCardProfile = true;
        equipment = equipmentPrefab?.Object.Copy(cardHolder).Get<NewReward>();
        item = itemPrefab?.Object.Copy(cardHolder).Get<NewReward>();
    }

    protected override void Enabled()
    {
        bg?.setTexturePath("Effect/box_bg");
        box_up?.setTexturePath("Effect/box_up");
        box_down?.setTexturePath("Effect/box_down");
        box_light?.setTexturePath("Effect/box_light");
        box_light_big?.setTexturePath("Effect/box_light_big");
        // Something covered the screen while the chest opened.
        if (isOpening)
            ShowAtOnce();
    }

    protected override void Disabled()
    {
        foreach (var picture in new[] { bg, box_up, box_down, box_light, box_light_big })
            picture?.releaseTexture();
        StopRoutines();
    }

    private void SetInnerContent(object shown, bool firstIn)
    {
        var reward = shown as QuestRewardNewVO;
        var newCard = shown as DeckItemVO ?? reward?.card;
        var newEquipment = shown as EquipmentData ?? reward?.equip;
        card.SetActive(newCard != null);
        card.SetDecorator(newCard);
        isRare = newCard?.star >= MultiNewCardView.RareCardStar;
        SetLight(newCard?.star switch { >= MultiNewCardView.RareCardStar => Gold, 6 => Violet, 5 => Blue, _ => Pale });
        equipment?.SetActive(newEquipment != null);
        if (newEquipment != null)
            equipment?.SetContent(new QuestRewardNewVO { equip = newEquipment, count = 1 });
        item?.SetActive(reward?.extra != null);
        if (reward?.extra != null)
            item?.SetContent(reward);
        labelPrompt.Active = showPrompt;
        if (firstIn)
            BeginAnim();
        else
            SpinOutCard();
    }

    private void ShowForBoard(DeckItemVO next, bool firstIn)
    {
        ResetCard();
        SetInnerContent(next, firstIn);
    }

    private IEnumerator PlayAnim()
    {
        ResetLights();
        ResetCard();
        isOpening = true;
        yield return Wait.Seconds(ChestDelay);
        OpenBox();
    }

    /// <summary>Its colour tells how rare a card is before it can be seen.</summary>
    private void SetLight(Color light)
    {
        box_light?.Color = light.WithAlpha(box_light.Color.A);
        box_light_big?.Color = light.WithAlpha(box_light_big.Color.A);
        boxLight0?.From = light.WithAlpha(0);
        boxLight0?.To = light;
    }

    private void ResetLights()
    {
        chest?.ResetToStart();
        box?.ResetToStart();
        lidFront?.ResetToStart();
        boxLight0?.ResetToStart();
        boxLight1.ResetToStart();
        boxLight2.ResetToStart();
        boxLight1.SetActive(false);
    }

    private void ResetCard()
    {
        isOpening = isCardOut = false;
        sparks?.Active = false;
        cardScale.SetActive(false);
        cardScale.ResetToStart();
        cardRotate.ResetToStart();
    }

    private bool MultiNewCard(DeckItemVO[] cards)
    {
        if (mulitNewCardViewPrefab == null)
            return false;
        ApplicationFacade.Instance.SendNotification(GetNewCardMediator.CLEAR_CARD_LIST);
        if (!mulitNewCardView.IsAlive())
        {
            mulitNewCardView = mulitNewCardViewPrefab.Object.Copy(Object).Get<MultiNewCardView>()!;
            mulitNewCardView.SpinOutAnimationHandler = ShowForBoard;
            mulitNewCardView.OnAllCardDone += FinishBoard;
            mulitNewCardView.Init(this);
        }

        LetTouchCard(false);
        mulitNewCardView.SetContent(cards);
        return true;
    }

    private void FinishBoard()
    {
        LetTouchCard(true);
        onShowSideBar?.Invoke(true);
    }

    private void LetTouchCard(bool isTouchable)
    {
        if (card.Get<TouchBox>() is { } box)
            box.On = isTouchable;
    }

    /// <summary>A show that was covered doesn't go on by itself, so its end stands in for the rest.</summary>
    private void ShowAtOnce()
    {
        StopRoutines();
        chest?.JumpToEnd();
        box?.JumpToEnd();
        lidFront?.JumpToEnd();
        boxLight0?.JumpToEnd();
        boxLight1.SetActive(true);
        boxLight1.JumpToEnd();
        boxLight2.JumpToEnd();
        if (!isCardOut)
            SpinOutCard();
        cardScale.JumpToEnd();
        cardRotate.JumpToEnd();
        OnCardSpinEnd();
    }

    private void OnFullLight()
    {
        boxLight2.PlayForward();
        chest?.PlayForward();
    }

    private void OnCardSpinEnd()
    {
        isOpening = false;
        sparks?.Active = isRare;
        onAnimationFinished?.Invoke();
    }

    /// <summary>A touch of the ground, or the back key. Neither disturbs a board that is still filling.</summary>
    private void OnBackground()
    {
        if (mulitNewCardView.OrNone() is { IsGathering: true })
            return;
        ResetCard();
        onClick?.Invoke();
    }
}
