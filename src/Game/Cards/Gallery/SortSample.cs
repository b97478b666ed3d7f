namespace Game.Cards.Gallery;

/// <summary>Listens to a sort panel as a list would, and opens it.</summary>
public sealed class SortSample : Component
{
    public SortSelector panel = null!;
    public bool isOpen = true;
    public int chosenStars;

    protected override void FirstShown()
    {
        panel.optionSlectedHandler += Ignore;
        panel.rareOptionSelectedHandler += Ignore;
        panel.clanOptionSelectedHandler += Ignore;
        panel.genderOptionSelectedHandler += Ignore;
        panel.ownedOptionSelectedHandler += Ignore;
        panel.resetOptionSelectedHandler += Ignore;
        panel.ownedCatalogGroupOptionSelectedHandler += Ignore;
    }

    protected override void FirstFrame()
    {
        if (isOpen)
            panel.Toggle();
        panel.SetRareSortSprite(chosenStars);
    }

    private static void Ignore(object? sender, SimpleEventArgs chosen)
    {
    }
}
