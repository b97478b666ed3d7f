namespace Game.Asleep.Sockets;

public enum ZSocketStatus
{
    /// <summary>Over, but the main thread hasn't closed it yet.</summary>
    Disconnecting = 0,
    Disconnected = 1,
    Connecting = 2,

    /// <summary>It will connect after a pause.</summary>
    WaitingConnect = 3,
    Connected = 4,

    /// <summary>Why the last connection ended: the server was out of reach.</summary>
    ServerDown = 5,

    /// <summary>The last connection had come about.</summary>
    None = 6,
}
