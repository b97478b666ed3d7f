namespace Game.Tests.Assets.Bundling;

public sealed class AssetBundleProviderTests : ContentTest
{
    private const int Version = 5;

    private readonly AssetBundleProvider pool;
    private readonly Dictionary<string, Bundle?> got = [];

    public AssetBundleProviderTests()
    {
        pool = new AssetBundleProvider(2);
        foreach (string name in new[] { "a", "b", "c" })
            Serve(name);
    }

    [Fact]
    public void TheLeastRecentlyUsedBundleMakesRoom()
    {
        Load(pool, "a", "b", "a", "c");

        Assert.Equal("c a", List(pool));
        Assert.NotNull(got["b"]);
        Assert.Equal(["a", "b", "c"], Asked);
        Load(pool, "b");
        Assert.Equal(["a", "b", "c", "b"], Asked);
    }

    [Fact]
    public void AskersShareADownloadAndAreAnsweredInTheirOrder()
    {
        var order = new List<string>();
        pool.Request(Address("a"), Version, _ => order.Add("first"));
        pool.Request(Address("a"), Version, _ => throw new InvalidDataException("a screen's own trouble"));
        pool.Request(Address("a"), Version, _ => order.Add("third"));
        Assert.Empty(order);

        Stage.Step(0.2f);
        pool.Request(Address("a"), Version, _ => order.Add("at once"));

        Assert.Equal(["first", "third", "at once"], order);
        Assert.Equal(["a"], Asked);
        ExpectedErrors = 1;
    }

    [Fact]
    public void ABundleStaysAsLongAsOnePoolHoldsIt()
    {
        var other = new AssetBundleProvider(2);
        Load(pool, "a", "b");
        Load(other, "a");

        pool.Release(Key("a"), true);
        pool.Release(Key("a"), true);

        Assert.Equal("b", List(pool));
        Assert.Equal("a", List(other));
        Load(other, "a");
        Assert.Equal(["a", "b"], Asked);
        other.Release(true);
        Load(other, "a");
        Assert.Equal(["a", "b", "a"], Asked);
    }

    [Fact]
    public void WhatNobodyHoldsGoesFirstAndIsHandedOutByNoPool()
    {
        var other = new AssetBundleProvider(0);
        Load(pool, "a", "b");
        pool.Release(Key("b"), false);
        Assert.Equal("b a", List(pool));

        Load(other, "c");

        Assert.Equal("a", List(pool));
        Assert.Equal("c", List(other));
        other.Capacity = 0;
        Assert.Equal("", List(other));
    }

    [Fact]
    public void AskingAgainTakesAReferenceBack()
    {
        var other = new AssetBundleProvider(1);
        Load(pool, "a");
        pool.Release(Key("a"), false);
        Load(pool, "a");

        Load(other, "b", "c");

        Assert.Equal("a", List(pool));
        Assert.Equal("c", List(other));
    }

    private static UrlVersionPair Key(string name) => new(Address(name), Version);

    private static string List(AssetBundleProvider pool) => string.Join(' ', pool.Keys.Select(key => key.Url[^1]));

    private void Load(AssetBundleProvider from, params string[] names)
    {
        foreach (string name in names)
        {
            bool isDone = false;
            from.Request(Address(name), Version, bundle =>
            {
                got[name] = bundle;
                isDone = true;
            });
            Stage.WaitFor(() => isDone);
        }
    }
}
