namespace Game.Upgrades.Enhance;

/// <summary>All that a chain will use up, for a last look.</summary>
public class ChainSummaryView : Component
{
    public Grid itemContainer = null!;
    public CommonReward itemViewPrefab = null!;
    public Action? ConfirmHandler;

    public void SetContent(DeckItemVO[] cards)
    {
        SetActive(true);
        itemContainer.Object.DestroyChildren();
        foreach (DeckItemVO card in cards)
        {
            CommonReward cell = itemViewPrefab.Copy(itemContainer.Object);
            cell.SetCard(card);
            cell.SetNumberLabel(card.count);
        }

        itemContainer.Reposition();
        itemContainer.GetInParents<ScrollPanel>()?.ResetPosition();
    }

    private void OnConfirmClick() => ConfirmHandler?.Invoke();

    private void OnCloseClick() => SetActive(false);
}
