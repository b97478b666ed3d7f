using System.Security.Cryptography;
using Engine.Tests.Storage;
using Engine.Tests.Web;

namespace Engine.Tests.Bundles;

using Web = Engine.Web.Web;

[Collection("process-wide")]
public sealed class DownloadCacheTests : IDisposable
{
    private const string Url = "https://content/R/card/Card_1.brix";
    private const string UnknownHash = "00000000000000000000000000000000";

    private readonly TemporaryFolder folder = new();
    private readonly FakeTransport server = new();
    private readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private readonly byte[] first;
    private readonly byte[] second;

    public DownloadCacheTests()
    {
        DownloadCache.PublicKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        first = new BundleWriter().Add("card", "text", [1]).ToBytes(key);
        second = new BundleWriter().Add("card", "text", [2]).ToBytes(key);
        Serve(first);
    }

    public void Dispose()
    {
        DownloadCache.PublicKey = "";
        key.Dispose();
        server.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void OneEntryAnswersForVersionAndHash()
    {
        Assert.Equal(1, CardOf(DownloadCache.Load(Url, 5)));

        Assert.True(DownloadCache.IsCached(Url.ToLowerInvariant(), 5));
        Assert.True(DownloadCache.IsCached(Url, DownloadCache.HashOf(first).ToUpperInvariant()));
        Assert.False(DownloadCache.IsCached(Url, 6));
        Assert.False(DownloadCache.IsCached(Url, DownloadCache.HashOf(second)));
        Assert.Equal(1, CardOf(DownloadCache.Load(Url, DownloadCache.HashOf(first))));
        Assert.Single(server.Calls);
    }

    [Fact]
    public void ABundleThatWasListedBeforeItWasMadeIsFoundByItsListedHash()
    {
        string hash = DownloadCache.HashOf([1, 2, 3]);
        Serve(new BundleWriter { ListedHash = hash }.Add("card", "text", [1]).ToBytes(key));
        CardOf(DownloadCache.Load(Url, 5));

        Assert.True(DownloadCache.IsCached(Url, hash));
    }

    [Fact]
    public void ANewStateReplacesTheOldOneAndLastsOverRuns()
    {
        CardOf(DownloadCache.Load(Url, 5));
        Serve(second);
        Assert.Equal(2, CardOf(DownloadCache.Load(Url, 6)));
        File.WriteAllText(Path.Combine(DataFolder.Path, "downloads", "unfinished.tmp"), "half");

        StartAgain();

        Assert.False(DownloadCache.IsCached(Url, 5));
        Assert.Equal(2, CardOf(DownloadCache.Load(Url, 6)));
        Assert.Equal(2, server.Calls.Count);
        Assert.Single(Directory.GetFiles(Path.Combine(DataFolder.Path, "downloads")));
    }

    [Fact]
    public void AnUnknownHashIsNeverKept()
    {
        CardOf(DownloadCache.Load(Url, UnknownHash));
        CardOf(DownloadCache.Load(Url, UnknownHash));

        Assert.Equal(2, server.Calls.Count);
        Assert.False(DownloadCache.IsCached(Url, UnknownHash));
        Assert.False(DownloadCache.IsCached(Url, DownloadCache.HashOf(first)));
    }

    [Fact]
    public void ADamagedFileIsFetchedAgain()
    {
        CardOf(DownloadCache.Load(Url, 5));
        string file = Directory.GetFiles(Path.Combine(DataFolder.Path, "downloads")).Single();
        File.WriteAllBytes(file, first[..^1]);

        Assert.Equal(1, CardOf(DownloadCache.Load(Url, 5)));
        Assert.Equal(2, server.Calls.Count);
        Assert.Equal(first, File.ReadAllBytes(file));
    }

    [Fact]
    public void OfANearlyFullDiskNothingIsTaken()
    {
        using var disk = new NearlyFullDisk();
        Assert.Equal(1, CardOf(DownloadCache.Load(Url, 5)));
        Assert.False(DownloadCache.IsCached(Url, 5));
    }

    [Fact]
    public void RefusedBundlesAreErrorsAndNotKept()
    {
        Serve(new BundleWriter().Add("card", "text", [1]).ToBytes());
        var unsigned = Finish(DownloadCache.Load(Url, 5));
        server.Answer = _ => Task.FromResult(new WebAnswer(404, first));
        var missing = Finish(DownloadCache.Load(Url, 5));

        Assert.Contains("signed", unsigned.Error);
        Assert.Contains("404", missing.Error);
        Assert.Null(unsigned.Bundle);
        Assert.False(DownloadCache.IsCached(Url, 5));
    }

    [Fact]
    public void RequestsForOneAddressShareTheDownload()
    {
        var answer = new TaskCompletionSource<WebAnswer>();
        server.Answer = _ => answer.Task;
        var early = DownloadCache.Load(Url, 5);
        var given = DownloadCache.Load(Url, 5);
        var late = DownloadCache.Load(Url.ToUpperInvariant(), DownloadCache.HashOf(first));

        given.Abort();
        answer.SetResult(new WebAnswer(200, first));
        Finish(early).Bundle!.Unload();

        Assert.Single(server.Calls);
        Assert.Null(given.Bundle);
        Assert.Equal(1, CardOf(late));
    }

    [Fact]
    public void ADownloadThatAllGaveUpIsStartedAnew()
    {
        server.Answer = _ => new TaskCompletionSource<WebAnswer>().Task;
        DownloadCache.Load(Url, 5).Abort();

        Serve(first);

        Assert.Equal(1, CardOf(DownloadCache.Load(Url, 5)));
    }

    [Fact]
    public void BundlesAreClearedByName()
    {
        CardOf(DownloadCache.Load(Url, 5));
        CardOf(DownloadCache.Load("https://content/other.brix", 5));

        Assert.True(DownloadCache.ClearVersions("card_1"));

        Assert.False(DownloadCache.IsCached(Url, 5));
        Assert.True(DownloadCache.IsCached("https://content/other.brix", 5));
        Assert.True(DownloadCache.ClearAll());
        Assert.Empty(Directory.GetFiles(Path.Combine(DataFolder.Path, "downloads")));
    }

    private static int CardOf(CacheRequest request) => Finish(request).Bundle!.Read("card")![0];

    private static CacheRequest Finish(CacheRequest request)
    {
        for (int frame = 0; frame < 3 && !request.IsDone; frame++)
        {
            Assert.True(Web.Settle(TimeSpan.FromMinutes(1)));
            Web.Pump();
        }

        Assert.True(request.IsDone);
        return request;
    }

    private static void StartAgain() => DataFolder.Path = new string(DataFolder.Path);

    private void Serve(byte[] bundle) => server.Answer = _ => Task.FromResult(new WebAnswer(200, bundle));
}
