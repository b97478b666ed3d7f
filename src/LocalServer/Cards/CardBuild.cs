namespace LocalServer.Cards;

/// <summary>The body and temper of a card: what it is better at than others of its stars.</summary>
public enum CardBuild
{
    Even,

    /// <summary>Takes much, gives little.</summary>
    Guard,

    /// <summary>Gives much, takes little.</summary>
    Blade,

    /// <summary>Light, and first to act.</summary>
    Swift,

    /// <summary>Weak at first, the strongest in the end.</summary>
    Late,
}

internal static class CardBuildValues
{
    public static double Health(this CardBuild build) => build switch
    {
        CardBuild.Guard => 1.25,
        CardBuild.Blade or CardBuild.Swift => 0.85,
        CardBuild.Late => 0.75,
        _ => 1,
    };

    public static double Attack(this CardBuild build) => build switch
    {
        CardBuild.Guard => 0.8,
        CardBuild.Blade => 1.25,
        CardBuild.Late => 0.75,
        _ => 1,
    };

    public static int Speed(this CardBuild build) => build switch
    {
        CardBuild.Guard => 8,
        CardBuild.Blade => 11,
        CardBuild.Swift => 15,
        CardBuild.Late => 7,
        _ => 10,
    };

    /// <summary>The growth column that a card's health follows.</summary>
    public static int HealthGrowth(this CardBuild build) => build switch
    {
        CardBuild.Blade or CardBuild.Swift => 1,
        CardBuild.Late => 3,
        _ => 2,
    };

    /// <summary>The growth column that a card's attack follows.</summary>
    public static int AttackGrowth(this CardBuild build) => build switch
    {
        CardBuild.Guard or CardBuild.Swift => 1,
        CardBuild.Late => 3,
        _ => 2,
    };
}
