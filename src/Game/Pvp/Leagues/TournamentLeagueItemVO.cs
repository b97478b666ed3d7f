namespace Game.Pvp.Leagues;

/// <summary>An entry of the league list.</summary>
public sealed class TournamentLeagueItemVO
{
    private static readonly Color TeamColor = Color.Parse("#42FFBF");
    private static readonly Color[] leagueColors = [Color.Parse("#F1D673"), Color.White, Color.Parse("#DB8E4E"), Color.Parse("#A478E6")];

    public string? id;
    public string? name;
    public string? season;

    /// <summary>Seconds until the season ends; in three against three, until its period does.</summary>
    public long remainTime;

    public int leagueType;
    public List<TournamentLeagueRequirement>? requires;
    public string? pic;
    public string? rewardpic;
    public TournamentRewards? rewards;

    /// <summary>1 in a wheel war.</summary>
    public int roundsAtk;

    public Tournament3v3Period arena3v3;

    public bool isArena3v3 => arena3v3 is > Tournament3v3Period.Null and < Tournament3v3Period.Max;

    public string arena3v3Period => arena3v3 switch
    {
        Tournament3v3Period.Enroll => DataStr.getString("teamLeague.status.enroll"),
        Tournament3v3Period.Deploy => DataStr.getString("teamLeague.status.prepare"),
        Tournament3v3Period.PreBattle => DataStr.getString("teamLeague.status.beforeBattle"),
        Tournament3v3Period.Battle => DataStr.getString("teamLeague.status.battle"),
        _ => "",
    };

    public static Color GetLeagueTypeColor(int leagueType, bool is3v3) =>
        is3v3 ? TeamColor : leagueColors[Math.Clamp(leagueType, 1, leagueColors.Length) - 1];
}
