namespace Game.Cards.Grids;

// What the sort panel does.
public partial class UICardPage
{
    private const string Stars = "star";

    // The choice of each filter, 0 for all.
    private int curRareIndex;
    private int curClanIndex;
    private int curGenderIndex;
    private int curOwnedIndex;

    /// <summary>The direction of the last sort; the largest first when true.</summary>
    [SetByCode, NotCopied]
    public bool MDesc
    {
        get => mDesc1;
        set => mDesc1 = value;
    }

    private bool IsFiltered => (curRareIndex, curClanIndex, curGenderIndex, curOwnedIndex) != (0, 0, 0, 0);

    public void RareSort(object? sender, SimpleEventArgs? args) => SetRareSort(sender, args, true);

    public void ClanSort(object? sender, SimpleEventArgs? args) => SetClanSort(sender, args, true);

    public void GenderSort(object? sender, SimpleEventArgs? args) => SetGenderSort(sender, args, true);

    public void OwnedSort(object? sender, SimpleEventArgs? args) => SetOwnedSort(sender, args, true);

    public void SetRareSort(object? sender, SimpleEventArgs? args, bool toTheTop) => Choose(ref curRareIndex, args, toTheTop);

    public void SetClanSort(object? sender, SimpleEventArgs? args, bool toTheTop) => Choose(ref curClanIndex, args, toTheTop);

    public void SetGenderSort(object? sender, SimpleEventArgs? args, bool toTheTop) => Choose(ref curGenderIndex, args, toTheTop);

    public void SetOwnedSort(object? sender, SimpleEventArgs? args, bool toTheTop) => Choose(ref curOwnedIndex, args, toTheTop);

    /// <summary>Switches all filters off.</summary>
    public void ResetSort(object? sender, SimpleEventArgs? args)
    {
        ForgetFilters();
        ShowFiltered(true);
    }

    /// <summary>Applies the filters and the order again, after cards were added or changed. The page stays.</summary>
    public void SetRareSortAsCache(string? name = null) => ShowFiltered(false);

    /// <summary>Sorts what is shown by a field of the cards, by default their stars.</summary>
    public void ReSort(string? prop1, bool desc1, bool toTheFirst)
    {
        Sort(prop1, desc1);
        ShowList(toTheFirst);
    }

    protected override void Listen(SortSelector panel)
    {
        panel.optionSlectedHandler += OnSortCards;
        panel.rareOptionSelectedHandler += RareSort;
        panel.clanOptionSelectedHandler += ClanSort;
        panel.genderOptionSelectedHandler += GenderSort;
        panel.ownedOptionSelectedHandler += OwnedSort;
        panel.resetOptionSelectedHandler += ResetSort;
    }

    private void OnSortCards(object? sender, SimpleEventArgs args)
    {
        if (args.data is SortOptionCfg key)
            ReSort(key.prop, key.isDesc, toTheFirst: true);
    }

    private void Choose(ref int filter, SimpleEventArgs? args, bool toTheTop)
    {
        if (Utils.NumberOf($"{args?.data}") is { } choice)
            filter = choice;
        ShowFiltered(toTheTop);
    }

    private void ShowFiltered(bool toTheTop)
    {
        if (itemsVo == null)
            return;
        ApplyFilters();
        ShowList(toTheTop);
    }

    /// <summary>Without a panel the player could not undo a filter, so all cards are shown, in the order given.</summary>
    private void ApplyFilters()
    {
        curItemsVo = itemsVo;
        if (sortSelector == null || itemsVo == null)
            return;
        curItemsVo = SortingCard.AllSelect(itemsVo, out _, curRareIndex, curClanIndex, curGenderIndex, curOwnedIndex, IsOwnedHandler);
        sortSelector.SetRareSortSprite(curRareIndex);
        sortSelector.SetClanSortSprite(curClanIndex);
        sortSelector.SetGenderSortSprite(curGenderIndex);
        sortSelector.SetOwnedSortSprite(curOwnedIndex);
        Sort(mProp1, mDesc1);
    }

    private void Sort(string? prop1, bool desc1)
    {
        mProp1 = string.IsNullOrEmpty(prop1) ? Stars : prop1;
        mDesc1 = desc1;
        if (curItemsVo != null)
            SortingCard.TwiceSort2(curItemsVo, mProp1, mDesc1);
    }

    private void ForgetFilters() => curRareIndex = curClanIndex = curGenderIndex = curOwnedIndex = 0;
}
