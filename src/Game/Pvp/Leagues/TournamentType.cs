namespace Game.Pvp.Leagues;

/// <summary>The ids of the leagues that have rules of their own.</summary>
public static class TournamentType
{
    public const string RANDOM_ARENA = PVPProxy.RANDOM_ARENA;
    public const string Grade_ARENA = PVPProxy.GRADE_ARENA;
    public const string TEAMS = "3v3";
}
