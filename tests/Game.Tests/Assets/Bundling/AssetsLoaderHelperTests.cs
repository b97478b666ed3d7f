using System.Text;

namespace Game.Tests.Assets.Bundling;

public sealed class AssetsLoaderHelperTests : ContentTest
{
    private const string Folder = "hotfix/prod/prefabs/";

    private readonly List<string> made = [];

    [Fact]
    public void AViewComesAfterWhatItBuildsOnAndFailuresAreTriedAgain()
    {
        Serve(Folder + "prefabs", bundle => bundle.Add("BundleManifest", AssetKind.Text, """{"fair.brix":["stalls.brix"]}"""u8.ToArray()));
        Serve(Folder + "stalls.brix");
        AssetsLoaderHelper.Instance.StartUp();
        Stage.Step(0.2f);

        Open();
        Open();
        Serve(Folder + "fair.brix", bundle => bundle.Add("fair", AssetKind.View, Encoding.UTF8.GetBytes("""<group name="Fair"/>""")));
        Assert.Empty(made);
        Open();
        Open();

        Assert.Equal(["Fair", "Fair"], made);
        Assert.Equal(["prefabs", "stalls.brix", "fair.brix", "fair.brix", "fair.brix"], Asked.Select(path => path[Folder.Length..]));
    }

    [Fact]
    public void SeveralBundlesAreKeptAsFarAsTheyCome()
    {
        Serve(Folder + "fair.brix");
        Serve(Folder + "stalls.brix");
        var last = new List<Bundle?>();
        AssetsLoaderHelper.LoadMulti(["fair.brix", "missing.brix", "stalls.brix"], last.Add);
        Stage.WaitFor(() => last.Count > 0);

        Assert.NotNull(AssetsLoaderHelper.CheckCached("fair.brix"));
        Assert.Same(AssetsLoaderHelper.CheckCached("stalls.brix"), Assert.Single(last));
        Assert.NotNull(last[0]);
    }

    private void Open()
    {
        AssetsLoaderHelper.LoadAssetAsync("fair", view => made.Add(view!.Name));
        Stage.Step(0.2f);
    }
}
