using System.Collections.Concurrent;

namespace Game.Asleep.Sockets;

/// <summary>Makes packs of the bytes that come in, on the reading thread, and keeps them for the main thread.</summary>
public abstract class ZPackMgr<T> where T : class
{
    private readonly ConcurrentQueue<T> packs = new();

    public int packCount => packs.Count;

    public abstract void PackBuffer(byte[] buffer, int offset, int length);

    /// <summary>Forgets what is left of an unfinished pack, since a new connection begins.</summary>
    public virtual void Restart() { }

    /// <summary>How a command is written, or null to leave that to the command.</summary>
    public virtual byte[]? EncodeToSend(IZCommand cmd) => null;

    /// <summary>The oldest pack, or none.</summary>
    public T? PopPack() => packs.TryDequeue(out var pack) ? pack : null;

    public void PushPack(T pack) => packs.Enqueue(pack);

    public void ClearPack() => packs.Clear();
}
