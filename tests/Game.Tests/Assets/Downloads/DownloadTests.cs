using System.Text;

namespace Game.Tests.Assets.Downloads;

public sealed class DownloadTests : ContentTest
{
    private const string Picture = "misc/flower.brix";
    private const string VersionList = "ab_version.bytes";

    private readonly List<Texture?> shown = [];

    [Fact]
    public void AFailedDownloadHarmsOnlyItsPictureAndIsTriedAgain()
    {
        Serve("misc/tree.brix", AddPicture);
        Show(Picture);
        Show("misc/tree.brix");
        Stage.Step(0.5f);
        Assert.Single(shown);

        Serve(Picture, AddPicture);
        Show(Picture);
        Stage.WaitFor(() => shown.Count == 2);

        Assert.Equal(2, Asked.Count(path => path == Picture));
    }

    [Fact]
    public void ADownloadThatEndedWithItsSceneIsTakenUpAgain()
    {
        Serve(Picture, AddPicture);
        Show(Picture);
        AssetBundleDownloader.Instance.Object.DestroyNow();
        Stage.Step(0.2f);
        Assert.Empty(shown);

        Show(Picture);
        Stage.WaitFor(() => shown.Count == 2);
    }

    [Fact]
    public void AMovieIsKeptUnderAPlainNameAndFetchedOnce()
    {
        Serve("https://content/movie/feast.mp4", [1, 2, 3]);
        var movies = new ViewObject("movies", World.Root).Add<DownLoadTest>();
        movies.Down("movie/feast.mp4", "../feast.mp4");
        movies.Down("movie/feast.mp4", "feast.mp4");
        Stage.WaitFor(() => SafeFile.Exists("feast.mp4"));
        movies.Down("movie/feast.mp4", "feast.mp4");
        Stage.Step(0.2f);

        Assert.Equal([1, 2, 3], SafeFile.ReadBytes("feast.mp4"));
        Assert.Single(Asked);
    }

    [Fact]
    public void OnlySoundBundlesOfTheGamesMakersAreTakenIn()
    {
        using var stranger = System.Security.Cryptography.ECDsa.Create(System.Security.Cryptography.ECCurve.NamedCurves.nistP256);
        Serve("hotfix/unsigned", Pack(AddPicture, null));
        Serve("hotfix/foreign", Pack(AddPicture, stranger));
        Serve("hotfix/damaged", AddPicture);
        Damage("hotfix/damaged");
        Serve("hotfix/good", AddPicture);

        var taken = new List<string>();
        var refused = new List<string>();
        foreach (string path in new[] { "unsigned", "foreign", "damaged", "good" })
        {
            AssetBundleDownloader.RequestAssetBundleWithoutCache(Address("hotfix/" + path), _ => taken.Add(path), _ => refused.Add(path));
            AssetBundleDownloader.RequestAssetBundle(Address("hotfix/" + path), _ => taken.Add(path), _ => refused.Add(path));
        }

        Stage.Step(0.5f);

        Assert.Equal(["good", "good"], taken);
        Assert.Equal(["damaged", "foreign", "unsigned"], refused.Distinct().Order());
    }

    [Fact]
    public void BundlesWaitForTheListAndAreKeptByItsHashes()
    {
        const string hash = "0123456789abcdef0123456789abcdef";
        Serve(Picture, AddPicture);
        Serve(VersionList, Encoding.UTF8.GetBytes($"{Picture}:{hash}\n"));
        AssetBundleManager.Init();
        Show(Picture);
        Stage.WaitFor(() => shown.Count == 1);

        Assert.Equal([VersionList, Picture], Asked);
        Assert.True(DownloadCache.IsCached(Address(Picture), hash));
    }

    [Fact]
    public void TheListIsAskedForAgainAfterAFailure()
    {
        AssetBundleManager.Init();
        Stage.Step(0.2f);
        Serve(VersionList, "misc/a.brix:00000000000000000000000000000001:7"u8.ToArray());
        AssetBundleManager.Init();
        Stage.Step(0.2f);
        AssetBundleManager.Init();
        Stage.Step(0.2f);

        Assert.Equal(2, Asked.Count);
        Assert.Equal(new AbVersionData(1, 7), AssetBundleManager.GetAssetBundleHash(Address("misc/A.brix")));
    }

    [Fact]
    public void AMalformedLineEndsTheListButNotWhatStandsAbove()
    {
        AssetBundleManager.ConvertConfig(
            "\n card/a.brix:0000000000000000000000000000000a\r\n card/a.brix:0000000000000000000000000000000b:3\n".Replace("\n ", "\n") +
            "card/c.brix:0000000000000000000000000000000c:1:2\n" +
            "card/d.brix:0000000000000000000000000000000d:big\ncard/e.brix:0000000000000000000000000000000e");

        Assert.Equal(new AbVersionData(11, 3), HashOf("card/a.brix"));
        Assert.Equal(new AbVersionData(12, 0), HashOf("card/c.brix"));
        foreach (string missing in new[] { "card/d.brix", "card/e.brix", "misc/a.brix", "card" })
            Assert.Equal(AssetBundleManager.Empty, HashOf(missing));
    }

    [Fact]
    public void ManyBundlesComeOneAfterAnother()
    {
        Serve("a", AddPicture);
        Serve("c", AddPicture);
        List<Bundle?>? got = null;
        AssetBundleDownloader.DownloadMulti([Address("a"), Address("b"), Address("c")], bundles => got = bundles);
        Stage.WaitFor(() => got != null);

        Assert.Equal([true, false, true], got!.Select(bundle => bundle != null));
    }

    private static AbVersionData HashOf(string path) => AssetBundleManager.GetAssetBundleHash(Address(path));

    private static void AddPicture(BundleWriter bundle)
    {
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(4, 4));
        using var image = surface.Snapshot();
        bundle.Add("picture", AssetKind.Picture, image.Encode().ToArray());
    }

    private void Show(string path) => AssetPool.Instance.GetAsset(Address(path), 5, shown.Add);
}
