namespace Game.Upgrades.Workshops;

/// <summary>What the colour of a number says.</summary>
public static class WorkshopColors
{
    public static readonly Color Gain = new(0.26f, 1, 0);
    public static readonly Color Lacking = new(1, 0.3f, 0.26f);
    public static readonly Color FullShare = new(223 / 255f, 200 / 255f, 162 / 255f);
}
