namespace Game.Battle.Effects;

/// <summary>The light of each clan, for what its blows throw off.</summary>
public static class ClanSparks
{
    private static readonly Color blue = Color.Parse("#8CC8FF");
    private static readonly Color green = Color.Parse("#B4F07C");
    private static readonly Color red = Color.Parse("#FF8A6C");
    private static readonly Color steel = Color.Parse("#FFE9A0");

    public static Color Of(int clan) => clan switch
    {
        ClanType.VALMOOR => blue,
        ClanType.ZIDAR => green,
        ClanType.DEMON => red,
        _ => steel,
    };
}
