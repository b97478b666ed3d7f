namespace Game.Tests.Base;

public sealed class DeviceTests
{
    [Fact]
    public void EachInstallationHasAnIdOfItsOwnThatLasts()
    {
        string folder = Directory.CreateTempSubdirectory("valmoor-test-").FullName;
        string first = IdIn(folder);
        Assert.Matches("^[0-9a-f]{32}$", first);
        Assert.Equal(first, IdIn(folder));
        Assert.NotEqual(first, IdIn(null));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void TheIdOutlivesAClearingOfTheSettings()
    {
        using var host = new GameHost();
        string id = ZPlatform.getDeviceInfo().mobileId;
        ProcessState.Reset(typeof(ZPlatform));
        Preferences.DeleteAll();
        Preferences.Save();
        Assert.Equal(id, ZPlatform.getDeviceInfo().mobileId);
    }

    [Theory]
    [InlineData("""{"manufactor":"Amazon","usertype":"1","density":2.5,"osVersion":"9.3.1","x":1}""", "amazon", 2.5f, "9.3.1")]
    [InlineData("""{"osVersion":"5.x.3.7"}""", "Google", 1f, "5.0.3")]
    [InlineData("no record", "Google", 1f, "0.0.0")]
    public void TheRecordIsWhatTheDeviceTellsAndAlwaysTheSameOne(string told, string store, float density, string version)
    {
        using var host = new GameHost();
        NativeLayer.Register("lab.core.ZPlatform", new FakeNative(_ => told));
        var info = ZPlatform.getDeviceInfo();
        info.gameVersion = "7.0";

        Assert.Same(info, ZPlatform.getDeviceInfo());
        Assert.Equal(("202", 32), (info.usertype, info.mobileId.Length));
        Assert.Equal((store, density, version), (ZPlat.curPlatStr, ZPlatform.density, ZPlatform.osVersion.ToVersionString()));
        Assert.Contains("\"gameVersion\":\"7.0\"", info.ToString());
    }

    [Theory]
    [InlineData(9, 3, 0, true)]
    [InlineData(9, 3, 1, false)]
    [InlineData(8, 9, 9, true)]
    [InlineData(10, 0, 0, false)]
    public void AnEqualVersionCountsAsLater(int a, int b, int c, bool isLater) =>
        Assert.Equal(isLater, new OSversion("9.3.0").isLaterThan(a, b, c));

    private static string IdIn(string? folder)
    {
        using var host = new GameHost(new HostOptions { DataFolder = folder });
        return ZPlatform.getDeviceInfo().mobileId;
    }
}
