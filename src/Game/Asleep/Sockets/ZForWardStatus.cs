namespace Game.Asleep.Sockets;

/// <summary>How far a change to another server has come.</summary>
public enum ZForWardStatus
{
    None = 0,
    WillForward = 1,
    BeginForward = 2,
    EndForward = 3,
}
