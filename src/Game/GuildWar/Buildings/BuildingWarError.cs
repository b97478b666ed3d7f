namespace Game.GuildWar.Buildings;

/// <summary>The refusals of the league war that its screens know.</summary>
public static class BuildingWarError
{
    public const int BuildingFull = 10630;
    public const int DefendsElsewhere = 10631;
    public const int PostsClosed = 10633;
}
