using System.Text;

namespace Game.Tests.Asleep.Helpers;

public sealed class LibraryTests
{
    [Fact]
    public void APoolWorksOnAfterAFailure()
    {
        var pool = new ZThreadPool(2);
        var bad = pool.Queue(_ => throw new InvalidOperationException("as asked"));
        int[] results = new int[3];
        ZThreadPool.AsyncTask[] good = [.. Enumerable.Range(0, 3).Select(i => pool.Queue(state => results[i] = (int)state!, i + 1))];
        Assert.True(SpinWait.SpinUntil(() => bad.done && good.All(task => task.done), TimeSpan.FromMinutes(1)));
        Assert.Equal("as asked", bad.exception!.Message);
        Assert.Equal([1, 2, 3], results);

        var idle = new ZThreadPool(0);
        var waiting = idle.Queue(_ => { });
        Assert.False(waiting.done);
        idle.Wait();
        Assert.True(waiting.done);
    }

    [Theory]
    [InlineData("", 0x811c9dc5)]
    [InlineData("a", 0x050c5d7e)]
    [InlineData("abc", 0x439c2f4b)]
    public void ShortDigestsAreTheKnownOnes(string text, uint expected)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        Assert.Equal((int)expected, Hash.StringHash(text));
        Assert.Equal(BitConverter.GetBytes(expected), Digest.FNV32().Hash(bytes));
        Assert.Equal(BitConverter.GetBytes(Hash.FNV64(bytes, Hash.HASH_INIT_64)), Digest.FNV64().Hash(bytes));
    }

    [Fact]
    public void LongDigestsAreThePlatforms()
    {
        Assert.Equal(unchecked((long)0xaf63bd4c8601b7be), Hash.FNV64("a"u8.ToArray(), Hash.HASH_INIT_64));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", Convert.ToHexStringLower(Digest.MD5().Update("ab"u8.ToArray()).Hash("c"u8.ToArray())));
        Assert.Equal(20, Digest.Sha1().Final().Length);
    }

    [Theory]
    [InlineData("a.b[1].c", "x")]
    [InlineData("a.b.1.c", "x")]
    [InlineData("a.b[0]", "10")]
    [InlineData("a.b[2]", "none")]
    [InlineData("a.b[z]", "none")]
    [InlineData("a.b[1].c.d", "x")]
    [InlineData("a.n", "12")]
    [InlineData("b.c", "none")]
    public void ValuesAreFoundByTheirPath(string path, string expected)
    {
        object? tree = Json.ReadTree("""{"a":{"b":[10,{"c":"x"}],"n":"12","f":"TRUE","r":"1.5"}}""");
        Assert.Equal(expected, Dot.String(path, tree, "none"));
        Assert.Equal((12, 7, 1.5f, true), (Dot.Integer("a.n", tree), Dot.Integer("a.r", tree, 7), Dot.Single("a.r", tree), Dot.Bool("a.f", tree)));
        Assert.Equal(2, Dot.Array("a.b.c", tree)!.Count);
    }

    [Fact]
    public void TablesAreMerged()
    {
        object? target = Json.ReadTree("""{"a":{"y":3},"b":5}""");
        Dot.DeepCopy(Json.ReadTree("""{"a":{"x":1},"b":2,"c":[1]}"""), target);
        Assert.Equal("""{"a":{"y":3,"x":1},"b":2,"c":[1]}""", Json.Write(target));
    }
}
