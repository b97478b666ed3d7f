namespace LocalServer.Pvp.Runs;

/// <summary>The numbers are those of the wire.</summary>
public enum DraftStep
{
    NotEnrolled = 0,
    Clan = 1,
    Style = 2,
    Combos = 3,
    Cards = 4,
    Party = 5,
    Battles = 6,
}
