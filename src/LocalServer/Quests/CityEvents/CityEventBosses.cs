namespace LocalServer.Quests.CityEvents;

/// <summary>The bosses that the player has met in the city event.</summary>
public sealed class CityEventBosses() : WaitingBosses(Mode)
{
    public const string Mode = "cityEvent";
}
