namespace Game.Inventory.Cells;

/// <summary>What a reward cell pictures: a card, an icon, or nothing.</summary>
internal readonly record struct RewardPicture
{
    public DeckItemVO? Card { get; private init; }

    public string? Icon { get; private init; }

    public bool IsDownloaded { get; private init; }

    public static RewardPicture Of(DeckItemVO card) => new() { Card = card };

    public static RewardPicture Of(string icon, bool isDownloaded) => new() { Icon = icon, IsDownloaded = isDownloaded };
}
