namespace Game.Cards;

/// <summary>The panel that slides in beside a list and sorts and filters it.</summary>
public partial class SortSelector : Component
{
    /// <summary>2 sorts cards, 5 filters the catalog, 6 filters groups of cards, anything else sorts equipment.</summary>
    public int sortType = 2;

    public int rareSortIndex { get; private set; }
    public int clanSortIndex { get; private set; }
    public int genderSortIndex { get; private set; }
    public int ownedSortIndex { get; private set; }
    public int ownedCatalogGroupSortIndex { get; private set; }

    /// <summary>Has the chosen <see cref="SortOptionCfg"/>.</summary>
    public event EventHandler<SimpleEventArgs>? optionSlectedHandler;

    // Each has the chosen value, 0 for all. Buttons are made only for events that someone listens to when the panel first shows.
    public event EventHandler<SimpleEventArgs>? rareOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? clanOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? genderOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? ownedOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? resetOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? ownedCatalogGroupOptionSelectedHandler;

    public void Toggle() { }
    public void Toggle(bool flag) { }
    public void SetRareSortSprite(int index) { }
    public void SetClanSortSprite(int index) { }
    public void SetGenderSortSprite(int index) { }
    public void SetOwnedSortSprite(int index) { }
    public void SetOwnedCatalogGroupSprite(int index) { }
    public void OnSelected(SortOption option) =>
        (optionSlectedHandler ?? rareOptionSelectedHandler ?? clanOptionSelectedHandler ?? genderOptionSelectedHandler ?? ownedOptionSelectedHandler ?? resetOptionSelectedHandler ?? ownedCatalogGroupOptionSelectedHandler)?.Invoke(this, new SimpleEventArgs(0));
    public void OnBackButton() => Toggle();
}
