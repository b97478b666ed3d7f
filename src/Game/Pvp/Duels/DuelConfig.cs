namespace Game.Pvp.Duels;

/// <summary>The coin that duels are fought for.</summary>
public static class DuelConfig
{
    public const int coinId = 10148;

    /// <summary>As prices name it.</summary>
    public const string coinName = "item:10148";

    public const string coinOtaName = "item_10148";
}
