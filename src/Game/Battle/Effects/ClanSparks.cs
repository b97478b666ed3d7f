namespace Game.Battle.Effects;

/// <summary>The light of each clan, for what its blows throw off.</summary>
public static class ClanSparks
{
    private static readonly Color Blue = Color.Parse("#8CC8FF");
    private static readonly Color Green = Color.Parse("#B4F07C");
    private static readonly Color Red = Color.Parse("#FF8A6C");
    private static readonly Color Steel = Color.Parse("#FFE9A0");

    public static Color Of(int clan) => clan switch
    {
        ClanType.VALMOOR => Blue,
        ClanType.ZIDAR => Green,
        ClanType.DEMON => Red,
        _ => Steel,
    };
}
