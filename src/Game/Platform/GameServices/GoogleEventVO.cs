namespace Game.Platform.GameServices;

/// <summary>An event to report to the platform's game service.</summary>
public sealed class GoogleEventVO
{
    public string? eventId;
    public int count;
}
