namespace Game.Asleep.Sockets;

/// <summary>Something to say that knows how it is written.</summary>
public interface IZCommand
{
    byte[] EncodeToSend();
}
