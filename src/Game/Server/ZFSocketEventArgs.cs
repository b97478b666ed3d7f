namespace Game.Server;

/// <summary>A message that has come, as the owner of the connection has read it.</summary>
public sealed class ZFSocketEventArgs(object data) : EventArgs
{
    public object Data { get; } = data;
}
