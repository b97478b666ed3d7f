namespace Game.Decks.Profiles;

/// <summary>The player's saved parties. The server keeps them as one text, which it gets back whole with every save.</summary>
public sealed class DeckProfileVO
{
    public string? profileStr;

    /// <summary>How many places for saved parties the player has.</summary>
    public int nProfile = 3;

    public int maxProfile = 10;

    /// <summary>The price of each place.</summary>
    public DeckOptionCost?[]? slotCost;

    [NotOnWire] public DeckLocalProfile? profile;

    /// <summary>The server's text made no sense. It isn't overwritten until the player changes a saved party.</summary>
    [NotOnWire] public bool IsUnreadable { get; private set; }

    /// <summary>The price of one more place; null when none is for sale.</summary>
    public DeckOptionCost? NextSlotCost => nProfile < maxProfile ? slotCost?.ElementAtOrDefault(nProfile) : null;

    public void Parse()
    {
        profile = null;
        IsUnreadable = !string.IsNullOrEmpty(profileStr) && !Json.TryRead(profileStr, out profile);
    }

    /// <summary>Brings the list to one saved party for each place.</summary>
    public void Check()
    {
        profile ??= new DeckLocalProfile();
        var known = profile.options ?? [];
        profile.options = [.. Enumerable.Range(0, Math.Max(nProfile, 0)).Select(i => known.ElementAtOrDefault(i) ?? new DeckProfileOption())];
    }

    public void MarkChanged() => IsUnreadable = false;
}
