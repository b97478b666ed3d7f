namespace LocalServer.Pace;

/// <summary>What opens at a level. The levels are in "unlocks.table".</summary>
public enum Feature
{
    Events,
    MiniGames,
    Festivals,
    SlotMachine,

    /// <summary>That many of the events that take turns on the home screen are shown there.</summary>
    SecondEvent,
    ThirdEvent,
    FourthEvent,
    Adverts,
    Arena,
    Duels,
    Leaderboards,
    SecondSquad,
    DeckProfiles,
    Maze,
    Dragons,
    SecretArea,
    WorldBoss,
    Guild,
    Raids,
    Tower,
    Auction,
    PointReset,
    ThirdSquad,
    Leagues,
    Foil,
    Wars,
    Classes,
    Siege,
    Equipment,
    Nightmare,
}
