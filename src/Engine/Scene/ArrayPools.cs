using System.Buffers;

namespace Engine.Scene;

/// <summary>Borrowed copies of lists that may change while one goes through them.</summary>
internal static class ArrayPools
{
    public static Component[] Copy(List<Component> list, out int count)
    {
        count = list.Count;
        var copy = ArrayPool<Component>.Shared.Rent(Math.Max(count, 1));
        list.CopyTo(copy);
        return copy;
    }

    public static void Return(Component[] copy, int count)
    {
        Array.Clear(copy, 0, count);
        ArrayPool<Component>.Shared.Return(copy);
    }
}
