namespace LocalServer.Quests.Mazes;

/// <summary>What waits behind a door, with the client's numbers.</summary>
public enum Behind
{
    Nothing = 0,
    Angel = 1,
    Death = 2,
    Chest = 3,
    Boss = 4,
}
