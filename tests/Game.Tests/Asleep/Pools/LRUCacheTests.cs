namespace Game.Tests.Asleep.Pools;

public sealed class LRUCacheTests
{
    [Fact]
    public void WhatWasUsedLongestAgoGoesFirst()
    {
        var cache = new LRUCache<string, int>(3);
        cache.Add("a", 1);
        cache.Add("b", 2);
        cache.Add("c", 3);

        Assert.Equal(1, cache.Get("a"));
        cache.Add("b", 20);
        cache.Add("d", 4);

        Assert.False(cache.TryGet("c", out _));
        Assert.Equal(["a", "b", "d"], Enumerable.Range(0, 3).Select(_ => cache.GetFirst().Key));
        Assert.Throws<ArgumentOutOfRangeException>(() => cache.GetFirst());
    }
}
