namespace Game.Cards.Catalog;

/// <summary>The pages of card groups in the catalog. They can be filtered by what the player has, but not sorted.</summary>
public sealed class UICardGroupPage : CardPages<UICardGroupPageItemVO, UICardGroupPageItem, UICardGroupPageItemCollect>
{
    /// <summary>0 for all groups.</summary>
    private int curOwnedIndex;

    /// <param name="page">0 turns to the first page, anything else stays on the one on show.</param>
    public void SetPageContents(List<UICardGroupPageItemVO>? data, int page, UICardPage.ResetRareType resetRare = UICardPage.ResetRareType.DontReset)
    {
        if (data == null)
            return;
        itemsVo = data;
        if (resetRare == UICardPage.ResetRareType.Reset)
            curOwnedIndex = 0;
        ShowFiltered(page == 0);
        sortSelector?.ForgetOrder();
    }

    public void ClearPageContent(bool clearData)
    {
        if (clearData)
        {
            itemsVo = curItemsVo = null;
            curOwnedIndex = 0;
            SetCurrentPage(0);
        }

        ClearTiles();
    }

    /// <summary>Shows all groups, those that the player has, or those that are missing.</summary>
    public void SetOwnedCatalogGroupSort(object? sender, SimpleEventArgs? args, bool toTheTop = true)
    {
        if (Utils.NumberOf($"{args?.data}") is { } choice)
            curOwnedIndex = choice;
        ShowFiltered(toTheTop);
    }

    /// <summary>How many of the groups on show are complete; of interest while a filter is on.</summary>
    public override void RefreshTopSelectValue()
    {
        if (curOwnedIndex < 1 || curItemsVo == null)
            RefreshTopSelectValue(0, 0, false);
        else
            RefreshTopSelectValue(curItemsVo.Count(group => group.IsCollect > 0), curItemsVo.Count, true);
    }

    protected override void Bind(UICardGroupPageItem tile)
    {
    }

    protected override void Listen(SortSelector panel) =>
        panel.ownedCatalogGroupOptionSelectedHandler += (sender, args) => SetOwnedCatalogGroupSort(sender, args);

    private void ShowFiltered(bool toTheTop)
    {
        if (itemsVo == null)
            return;
        // Without a panel the player could not undo the filter.
        curItemsVo = sortSelector == null ? itemsVo : SortingCard.AllSelectCatalogGroup(itemsVo, out _, curOwnedIndex, IsOwnedHandler);
        sortSelector?.SetOwnedCatalogGroupSprite(curOwnedIndex);
        ShowList(toTheTop);
    }
}
