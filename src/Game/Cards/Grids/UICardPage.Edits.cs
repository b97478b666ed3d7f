namespace Game.Cards.Grids;

// Cards that come and go, and their marks.
public partial class UICardPage
{
    /// <summary>Adds a card, at its place in the order.</summary>
    public void AddItem(UICardPageItemVO addData, int curPage = 0)
    {
        SetItemsList(list => list.Add(addData));
        SetRareSortAsCache();
    }

    public void DeleteItem(UICardPageItemVO deleteDate, int page = 0) => DeleteItemsList([deleteDate]);

    public void DeleteItemsList(List<UICardPageItemVO>? list)
    {
        if (list == null)
            return;
        HashSet<UICardPageItemVO> gone = [.. list];
        SetItemsList(list => list.RemoveAll(gone.Contains));
    }

    /// <summary>Puts one card in the place of another.</summary>
    public void ReplaceItem(UICardPageItemVO oldData, UICardPageItemVO newData)
    {
        SetItemsList(list =>
        {
            int index = list.FindIndex(item => item.data == oldData.data);
            if (index >= 0)
                list[index] = newData;
        });
        SetRareSortAsCache();
    }

    public void RemoveMarkedCards() => SetItemsList(list => list.RemoveAll(item => item.isMarked));

    public void CancelItemsMarked(bool refreshView)
    {
        itemsVo?.ForEach(item => item.isMarked = false);
        if (refreshView)
            UpdateCurrentPageContent();
    }

    /// <summary>Marks the card with the same own id, or takes its mark off.</summary>
    public void SetItemMarked(DeckItemVO data, bool show)
    {
        if (itemsVo?.Find(item => item.data?.gid == data.gid) is { } found)
            found.isMarked = show;
        UpdateCurrentPageContent();
    }

    /// <summary>Takes the mark off this very card; false when the grid doesn't have it.</summary>
    public bool CancelSingleItemMarked(DeckItemVO data, bool show = false)
    {
        if (itemsVo?.Find(item => item.data == data) is not { } found)
            return false;
        found.isMarked = false;
        UpdateCurrentPageContent();
        return true;
    }

    /// <summary>Filtered cards stand in a list of their own, and an edit that missed one of the two would be undone by the next filter.</summary>
    private void SetItemsList(Action<List<UICardPageItemVO>> edit)
    {
        if (itemsVo == null)
            return;
        edit(itemsVo);
        if (curItemsVo != null && curItemsVo != itemsVo)
            edit(curItemsVo);
        ShowList(fromStart: false);
    }
}
