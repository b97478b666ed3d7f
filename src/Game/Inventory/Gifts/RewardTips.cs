namespace Game.Inventory.Gifts;

/// <summary>Shows what something holds, items first and cards after them, until the player taps it away.</summary>
public sealed class RewardTips : Component
{
    private const float HalfStep = 50;
    private const float ItemWidth = 150;
    private const float Depth = -20;

    public Label descLabel = null!;
    public ViewObject go_anchor = null!;
    public ViewObject rewardsParent = null!;
    public ViewObject cardParent = null!;
    public List<ItemObj> items = [];
    public List<Card> cards = [];

    public void SetContent(IReadOnlyList<GDS_CardVO> shownCards, IReadOnlyList<RewardBaseVO> rewards, Action? callback = null)
    {
        ShowOrHide(true);
        int itemCount = Math.Min(rewards.Count, items.Count);
        int cardCount = Math.Min(shownCards.Count, cards.Count);
        rewardsParent.LocalPosition = rewardsParent.LocalPosition with { X = HalfStep - (itemCount + cardCount) * HalfStep, Z = Depth };
        cardParent.LocalPosition = cardParent.LocalPosition with { X = ItemWidth * itemCount };

        for (int i = 0; i < cards.Count; i++)
        {
            cards[i].SetActive(i < cardCount);
            if (i < cardCount)
                cards[i].SetContent(shownCards[i].ToDeckItemVO(), null);
        }

        for (int i = 0; i < items.Count; i++)
        {
            items[i].SetActive(i < itemCount);
            if (i < itemCount)
                items[i].SetContent(rewards[i]);
        }

        callback?.Invoke();
    }

    public void ShowOrHide(bool isShown) => go_anchor.Active = isShown;

    public void OnBGClick() => ShowOrHide(false);
}
