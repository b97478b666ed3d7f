namespace Game.Pvp.Leagues;

/// <summary>An entry of the league list.</summary>
public class TournamentLeagueItemVO
{
    private static readonly Color TeamColor = Bytes(66, 255, 191);
    private static readonly Color[] leagueColors = [Bytes(241, 214, 115), Bytes(255, 255, 255), Bytes(219, 142, 78), Bytes(164, 120, 230)];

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

    private static Color Bytes(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f);
}
