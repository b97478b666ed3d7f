namespace Game.Tests.Assets.Bundling;

using Type = AssetBundlePathHelper.PathType;

public sealed class AssetBundlePathHelperTests : ContentTest
{
    [Theory]
    [InlineData("https://content")]
    [InlineData("https://content/")]
    [InlineData(@"https:\\content\")]
    public void BundlesLieBelowTheContentServersBase(string address)
    {
        ApplicationVO._cdnUrl = address;
        AssetBundlePathHelper.Init();

        const string root = "https://content/2018/android";
        Assert.Equal(root, AssetBundlePathHelper.OTA_AssetBundle_Root);
        Assert.Equal($"{root}/card/card_big_1001.brix", AssetBundlePathHelper.GetCardAssetBundlePath("1001", Card.CardSizeT.SIZE_640_960));
        Assert.Equal("", AssetBundlePathHelper.GetCardAssetBundlePath("1001", Card.CardSizeT.SIZE_NONE));
        Assert.Equal($"{root}/scene460/Scene_x", AssetBundlePathHelper.GetAssetBundlePath("Scene_x", Type.SCENE, false));
        Assert.Equal($"{root}/hotfix/prod/lua/luascripts.brix", AssetBundlePathHelper.GetAssetBundlePath("luascripts", Type.HOTFIX_LUA, true));
        Assert.Equal($"{root}/atlas/AntiCheatAtlas.brix", AssetBundlePathHelper.GetPathFromRoot("atlas/AntiCheatAtlas", true));
        Assert.Equal("", AssetBundlePathHelper.GetAssetBundlePath("a", 9, true));
    }

    [Theory]
    [InlineData("../hotfix/prod/lua/luascripts")]
    [InlineData("a/../../b")]
    [InlineData("/etc/passwd")]
    [InlineData("..\\up")]
    [InlineData("https://elsewhere/x")]
    [InlineData("a?b=")]
    [InlineData("%2e%2e/a")]
    [InlineData("a\n")]
    public void ANameThatIsNotPlainGetsNoAddress(string name)
    {
        ExpectedErrors = 2;

        Assert.Equal("", OTA_Texture.GetMiscResURL(name));
        Assert.Equal("", AssetBundlePathHelper.GetPathFromRoot("crest/" + name, true));
    }
}
