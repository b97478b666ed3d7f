using System.Globalization;

namespace Desktop.Tests;

public sealed class PlayerFolderTests : IDisposable
{
    private readonly string before = DataFolder.Path;
    private readonly CultureInfo language = CultureInfo.CurrentUICulture;
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public PlayerFolderTests() => DataFolder.Path = folder;

    public void Dispose()
    {
        DataFolder.Path = before;
        CultureInfo.CurrentUICulture = language;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void NoTwoWindowsShareAPlayer()
    {
        using PlayerFolder first = Open("--listen");
        Assert.Equal(folder, DataFolder.Path);
        Assert.Contains(folder, Assert.Throws<StartException>(() => Open()).Message);
        Assert.Throws<StartException>(() => Open("--server", folder, "--data", folder));

        using (PlayerFolder second = Open("--server", folder))
        {
            Assert.Equal(Path.Combine(folder, "window-2"), DataFolder.Path);
            using PlayerFolder third = Open("--server", folder);
            Assert.Equal(Path.Combine(folder, "window-3"), DataFolder.Path);
        }

        // The second window's player is there again.
        using PlayerFolder again = Open("--server", folder);
        Assert.Equal(Path.Combine(folder, "window-2"), DataFolder.Path);
    }

    [Theory]
    [InlineData("en-US", "can't be saved in {0}. Please")]
    [InlineData("de-AT", "lässt sich in {0} nicht speichern")]
    public void AFolderThatCantBeUsedIsNamedInTheSystemsLanguage(string system, string complaint)
    {
        CultureInfo.CurrentUICulture = new CultureInfo(system);
        string file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        Assert.Contains(complaint.Replace("{0}", file), Assert.Throws<StartException>(() => Open("--data", file)).Message);
    }

    private PlayerFolder Open(params string[] arguments)
    {
        DataFolder.Path = folder;
        Assert.True(Options.TryRead(arguments, out Options options, out _));
        return PlayerFolder.Open(options, options.DataFolder);
    }
}
