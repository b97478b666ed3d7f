namespace Game.Login.Seasons;

/// <summary>The player chooses the cards to keep.</summary>
public sealed class MultiCardSelectView : SellCardView
{
    private const int UsualLimit = 12;

    /// <summary>Gets the gids of the cards that were confirmed.</summary>
    public Action<int[]>? SelectedCards;

    private int MaxCardsLimit;

    protected override bool dontShowInfo => true;

    protected override bool dontShowHighPriceConfirm => true;

    public void SetContent(List<DeckItemVO> cards, int limit)
    {
        MaxCardsLimit = limit;
        storage.maxContent = limit < 1 ? UsualLimit : limit;
        ResetData();
        setCardList(cards);
    }

    public override void HandleSell() => SelectedCards?.Invoke([.. storage.GetDeckItemGidList()]);

    protected override string Total() => FormattableString.Invariant($"{storage.dataCount} / {MaxCardsLimit}");
}
