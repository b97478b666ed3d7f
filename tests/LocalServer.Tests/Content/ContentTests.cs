using System.Text;
using Engine.Bundles;

namespace LocalServer.Tests.Content;

public sealed class ContentTests : IDisposable
{
    private const string Root = "2018/android/";

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("card/card_s1_17.brix", "17", AssetKind.Picture)]
    [InlineData("card/cardPrefab_s4_101.brix", "101", AssetKind.View)]
    [InlineData("Quest/quest_Plains_1.brix", "quest_plains_1", AssetKind.Picture)]
    [InlineData("crest/crest_emblem_owl_s.brix", "crest_emblem_owl", AssetKind.Picture)]
    [InlineData("atlas/AntiCheatAtlas.brix", "AntiCheatAtlas", AssetKind.Picture)]
    [InlineData("misc/nobody_listed_this.brix", "nobody_listed_this", AssetKind.Picture)]
    [InlineData("audio/sfx_bosstower_key.brix", "sfx_bosstower_key", AssetKind.Sound)]
    [InlineData("hotfix/dev/lua/luascripts.brix", "LuaMain.lua", AssetKind.Text)]
    [InlineData("hotfix/prod/prefabs/prefabs", "BundleManifest", AssetKind.Text)]
    public async Task EachSortOfBundleIsSignedAndHoldsItsAsset(string path, string asset, string kind)
    {
        await using var server = new TestServer();

        var bundle = Bundle.Open(server.Game.Content.Read(Root + path)!, server.Game.ContentKey);

        Assert.Equal(asset, bundle.MainAsset);
        Assert.Equal(kind, bundle.KindOf(asset));
    }

    [Theory]
    [InlineData("")]
    [InlineData("2017/android/misc/a.brix")]
    [InlineData(Root + "misc")]
    [InlineData(Root + "misc/../../server.pfx")]
    [InlineData(Root + "../android/misc/a.brix")]
    [InlineData(Root + "secrets/a.brix")]
    [InlineData(Root + "audio/nothing.brix")]
    public async Task NothingElseIsHandedOut(string path)
    {
        await using var server = new TestServer(folder);

        Assert.Null(server.Game.Content.Read(path));
    }

    [Fact]
    public async Task AListeningServerKeepsOnlyWhatIsListed()
    {
        await using (var server = new TestServer(folder))
        {
            await server.Game.Listen();
            Assert.NotNull(server.Game.Content.Read(Root + "misc/made_up.brix"));
            Assert.NotNull(server.Game.Content.Read(Root + "card/card_s1_17.brix"));
        }

        Assert.Equal("card~card_s1_17", Path.GetFileName(Assert.Single(Directory.GetFiles(Path.Combine(folder, "content"), "*~*"))).Split('.')[0]);
    }

    [Fact]
    public async Task BundlesAreMadeOnceAndListedByTheirState()
    {
        byte[] made;
        await using (var server = new TestServer(folder))
        {
            made = server.Game.Content.Read(Root + "misc/asked_for.brix")!;
            Assert.Equal(made, server.Game.Content.Read(Root + "misc/Asked_for.brix"));
        }

        string file = Assert.Single(Directory.GetFiles(Path.Combine(folder, "content"), "misc*"));
        await using (var server = new TestServer(folder))
        {
            string list = Encoding.UTF8.GetString(server.Game.Content.Read(Root + "ab_version.bytes")!);
            Assert.Contains($"\nmisc/asked_for.brix:{Bundle.Open(made).ListedHash}\n", list);
            Assert.Matches("(?m)^card/card_big_17.brix:[0-9a-f]{32}$", list);
            Assert.DoesNotContain("hotfix", list);
            Assert.DoesNotContain("atlas/Atlas:", list);
            Assert.Equal(made, server.Game.Content.Read(Root + "misc/asked_for.brix"));

            File.WriteAllBytes(file, made[..^1]);
            Bundle.Open(server.Game.Content.Read(Root + "misc/asked_for.brix")!, server.Game.ContentKey);
        }
    }
}
