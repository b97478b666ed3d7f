namespace LocalServer.GuildWar.Battlegrounds;

public static class BattlegroundError
{
    /// <summary>For this refusal clients offer a flask in place of its text.</summary>
    public const int LacksMana = 10006;

    public const int BuildingFallen = 10353;
    public const int EnemyDown = 10354;
    public const int NoBattleYet = 23111;
    public const int NoBattleNow = 23112;
    public const int NotJoined = 23113;
    public const int InFog = 23114;
    public const int Defended = 23115;
    public const int NoActionPoints = 23116;
    public const int Down = 23117;
    public const int NoPotion = 23118;
    public const int TooHealthy = 23119;
    public const int HourIsFixed = 23120;
    public const int FightsElsewhere = 23121;
}
