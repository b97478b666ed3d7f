namespace LocalServer.Pvp.Leagues;

public static class LeagueError
{
    /// <summary>The client then asks for new rivals.</summary>
    public const int RivalGone = 10400;

    /// <summary>The client then goes home.</summary>
    public const int SeasonOver = 10405;

    public const int LevelTooLow = 20201;
    public const int PartyTooCostly = 20202;
    public const int NotEnrolled = 20203;
    public const int NoBattlesLeft = 20204;
    public const int Resting = 20205;
    public const int NothingToRestore = 20206;
    public const int AlreadyEnrolled = 20207;
    public const int WrongStep = 20208;
    public const int NoTeam = 20209;
    public const int CannotInvite = 20210;
    public const int NoInvitation = 20211;
    public const int SquadTaken = 20212;
    public const int BadTeamName = 20213;
    public const int TooFewCards = 20214;

    /// <summary>The guilds' own refusal leads the client home without a word.</summary>
    public const int NoGuild = 20215;

    public const int AttackersTooCostly = 20216;
    public const int DefendersTooCostly = 20217;
}
