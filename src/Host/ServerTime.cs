using LocalServer;

namespace Host;

/// <summary>Gives the client the date of a server whose time was moved ahead.</summary>
internal sealed class ServerTime(ITimeSource own, GameServer server) : ITimeSource
{
    public double Seconds => own.Seconds;

    public DateTimeOffset UtcNow => server.Now;

    public TimeZoneInfo Zone => own.Zone;
}
