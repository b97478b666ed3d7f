namespace Game.Upgrades.Workshops;

/// <summary>What the colour of a number says.</summary>
public static class WorkshopColors
{
    public static readonly Color Gain = Color.Parse("#8FE07A");
    public static readonly Color FullShare = Color.Parse("#DFC8A2");
}
