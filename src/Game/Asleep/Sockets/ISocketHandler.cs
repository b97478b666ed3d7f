namespace Game.Asleep.Sockets;

/// <summary>Something on a connection that the main thread looks after.</summary>
public interface ISocketHandler
{
    void LoopUpdate();

    void LoopHalfSecond();
}
