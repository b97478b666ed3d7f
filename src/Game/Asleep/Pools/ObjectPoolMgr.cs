namespace Game.Asleep.Pools;

public static class ObjectPoolMgr
{
    public static BaseObjectPool<T> CreatePool<T>(int capacity = 10) => new(capacity);
}
