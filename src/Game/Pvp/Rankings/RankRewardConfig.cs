namespace Game.Pvp.Rankings;

/// <summary>How a mode wants the ranking pop-up to look. Each array has an entry for each page, four at most.</summary>
public sealed class RankRewardConfig
{
    /// <summary>The keys of the page tabs; none for a ranking without pages.</summary>
    public string[]? leftToggleText;

    /// <summary>The keys of the rules.</summary>
    public string[]? descriptionText;

    /// <summary>The icons beside the scores.</summary>
    public string?[]? rankSpriteName;

    /// <summary>Whether an icon is a downloaded picture and not a sprite.</summary>
    public bool[]? isOtaIcon;

    /// <summary>The keys of the score column's titles.</summary>
    public string[]? rankPointText;

    public string? GetSpriteName(int page, out bool isOta)
    {
        string? name = rankSpriteName?.ElementAtOrDefault(page);
        isOta = name != null && isOtaIcon?.ElementAtOrDefault(page) == true;
        return name;
    }
}
