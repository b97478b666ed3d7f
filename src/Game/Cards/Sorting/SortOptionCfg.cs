namespace Game.Cards.Sorting;

/// <summary>A way to sort cards or equipment.</summary>
public sealed class SortOptionCfg
{
    /// <summary>The button's text.</summary>
    public string? context;

    /// <summary>The field to sort by.</summary>
    public string? prop;

    /// <summary>Whether the next sort is a descending one.</summary>
    public bool isDesc;
}
