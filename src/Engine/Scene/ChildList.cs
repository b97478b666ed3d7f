using System.Collections;

namespace Engine.Scene;

/// <summary>
/// The ordered children of a view object. Going through them is safe while children come and go: the loop sees them
/// as they were when it began.
/// </summary>
public sealed class ChildList : IReadOnlyList<ViewObject>
{
    private ViewObject[] items = [];
    private bool isLent;

    public int Count { get; private set; }

    public ViewObject this[int index] =>
        (uint)index < (uint)Count ? items[index] : throw new ArgumentOutOfRangeException(nameof(index));

    public int IndexOf(ViewObject child) => Array.IndexOf(items, child, 0, Count);

    public Enumerator GetEnumerator()
    {
        isLent = Count > 0;
        return new Enumerator(items, Count);
    }

    IEnumerator<ViewObject> IEnumerable<ViewObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The children themselves, for loops that change nothing.</summary>
    internal ReadOnlySpan<ViewObject> Span => items.AsSpan(0, Count);

    internal void Insert(int index, ViewObject child)
    {
        MakeOwn(Count + 1);
        Array.Copy(items, index, items, index + 1, Count - index);
        items[index] = child;
        Count++;
    }

    internal void Remove(ViewObject child)
    {
        int index = IndexOf(child);
        if (index < 0)
            return;
        MakeOwn(Count);
        Count--;
        Array.Copy(items, index + 1, items, index, Count - index);
        items[Count] = null!;
    }

    internal void Clear()
    {
        items = [];
        Count = 0;
        isLent = false;
    }

    // A lent array may still be looped over, so changes go to a copy.
    private void MakeOwn(int capacity)
    {
        if (!isLent && items.Length >= capacity)
            return;
        var copy = new ViewObject[Math.Max(capacity, items.Length < capacity ? Math.Max(4, items.Length * 2) : items.Length)];
        Array.Copy(items, copy, Count);
        items = copy;
        isLent = false;
    }

    public struct Enumerator(ViewObject[] items, int count) : IEnumerator<ViewObject>
    {
        private int index = -1;

        public readonly ViewObject Current => items[index];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++index < count;

        public void Reset() => index = -1;

        public readonly void Dispose() { }
    }
}
