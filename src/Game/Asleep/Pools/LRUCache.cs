using System.Diagnostics.CodeAnalysis;

namespace Game.Asleep.Pools;

/// <summary>Keeps the values that were used last. What has to go is disposed if it can be.</summary>
public sealed class LRUCache<K, V>(int m_capacity = 10) where K : notnull
{
    // The one used longest ago comes first.
    private readonly LinkedList<KeyValuePair<K, V>> m_linkedList = new();

    public int Count => m_linkedList.Count;

    public bool IsEmpty => Count == 0;

    public V? Get(K key) => TryGet(key, out var value) ? value : default;

    public bool TryGet(K key, [MaybeNullWhen(false)] out V value)
    {
        for (var node = m_linkedList.First; node != null; node = node.Next)
        {
            if (!EqualityComparer<K>.Default.Equals(node.Value.Key, key))
                continue;
            m_linkedList.Remove(node);
            m_linkedList.AddLast(node);
            value = node.Value.Value;
            return true;
        }

        value = default;
        return false;
    }

    public void Add(K key, V value)
    {
        if (TryGet(key, out _))
            m_linkedList.RemoveLast();
        else if (Count >= m_capacity && !IsEmpty)
            (GetFirst().Value as IDisposable)?.Dispose();
        m_linkedList.AddLast(KeyValuePair.Create(key, value));
    }

    /// <summary>Takes out what was used longest ago.</summary>
    /// <exception cref="ArgumentOutOfRangeException">The cache is empty.</exception>
    public KeyValuePair<K, V> GetFirst()
    {
        if (m_linkedList.First is not { } first)
            throw new ArgumentOutOfRangeException(nameof(m_linkedList), "The cache is empty");
        m_linkedList.RemoveFirst();
        return first.Value;
    }

    public void Clear() => m_linkedList.Clear();
}
