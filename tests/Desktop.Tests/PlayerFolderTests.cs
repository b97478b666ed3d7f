using System.Globalization;

namespace Desktop.Tests;

public sealed class PlayerFolderTests : IDisposable
{
    private readonly string before = DataFolder.Path;
    private readonly CultureInfo system = CultureInfo.CurrentUICulture;
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public PlayerFolderTests()
    {
        DataFolder.Path = folder;
        CultureInfo.CurrentUICulture = new CultureInfo("en-US");
    }

    public void Dispose()
    {
        DataFolder.Path = before;
        CultureInfo.CurrentUICulture = system;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void NoTwoWindowsShareAPlayer()
    {
        using var first = Open("--listen");
        Assert.Equal(folder, DataFolder.Path);
        Assert.Contains(folder, Assert.Throws<StartException>(() => Open()).Message);
        Assert.Throws<StartException>(() => Open("--server", folder, "--data", folder));

        using (var second = Open("--server", folder))
        {
            Assert.Equal(Path.Combine(folder, "window-2"), DataFolder.Path);
            using var third = Open("--server", folder);
            Assert.Equal(Path.Combine(folder, "window-3"), DataFolder.Path);
        }

        // The second window's player is there again.
        using var again = Open("--server", folder);
        Assert.Equal(Path.Combine(folder, "window-2"), DataFolder.Path);
    }

    [Fact]
    public void AFolderThatCantBeUsedIsNamed()
    {
        string file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        Assert.Contains($"can't be saved in {file}", Assert.Throws<StartException>(() => Open("--data", file)).Message);
    }

    [Theory]
    [InlineData("en-US", "", "Valmoor is open already")]
    [InlineData("de-AT", "", "Valmoor läuft schon")]
    [InlineData("en-US", "de", "Valmoor läuft schon")]
    public void ASecondStartIsRefusedInThePlayersLanguage(string language, string chosen, string refusal)
    {
        CultureInfo.CurrentUICulture = new CultureInfo(language);
        using var first = Open();
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, chosen);
        Preferences.Save();
        Assert.StartsWith(refusal, Assert.Throws<StartException>(() => Open()).Message);
    }

    /// <summary>They may be another account's, whose file this one can't read.</summary>
    [Fact]
    public void ARefusedStartLeavesTheSettingsAlone()
    {
        string settings = Path.Combine(folder, "preferences.json");
        using var first = Open();
        File.WriteAllText(settings, "unreadable");
        Assert.Throws<StartException>(() => Open());
        Assert.True(File.Exists(settings));
    }

    private PlayerFolder Open(params string[] arguments)
    {
        DataFolder.Path = folder;
        Assert.True(Options.TryRead(arguments, out var options, out _));
        return PlayerFolder.Open(options, options.DataFolder);
    }
}
