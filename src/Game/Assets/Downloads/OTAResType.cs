namespace Game.Assets.Downloads;

/// <summary>The types of downloaded resources, as the version table has them.</summary>
public static class OTAResType
{
    public const string Card = "0";
    public const string Boss = "1";
    public const string Quest = "2";
    public const string Npc = "3";
    public const string Misc = "4";
    public const string Scene = "5";
    public const string Audio = "6";
    public const string Atlas = "7";
}
