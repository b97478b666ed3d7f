namespace Game.Asleep.Pools;

public interface IBasePool<T>
{
    T GetItem();

    void ReleaseItem(T item);
}

/// <summary>Things that wait to be used again, the oldest first.</summary>
public sealed class BaseObjectPool<T>(int capacity) : IBasePool<T>
{
    private readonly Queue<T> m_pool = new(capacity);

    public bool IsEmpty => m_pool.Count == 0;

    public bool NotEmpty => !IsEmpty;

    /// <exception cref="InvalidOperationException">The pool is empty.</exception>
    public T GetItem() => m_pool.Dequeue();

    public void ReleaseItem(T item) => m_pool.Enqueue(item);
}
