namespace LocalServer.Events;

internal static class EventJourneys
{
    /// <summary>Raises the player to the level at which the home screen shows all events, and waits until this line of the calendar runs.</summary>
    public static void Attend(this Journey journey, string line, string? phase = null)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.FourthEvent));
        journey.WaitFor(line, phase);
    }
}
