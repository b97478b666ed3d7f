namespace Engine.Tests.Storage;

[Collection("process-wide")]
public sealed class StorageTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("../other.txt")]
    [InlineData("cache/../../other.txt")]
    [InlineData("/etc/passwd")]
    [InlineData("")]
    [InlineData(".")]
    public void NamesThatLeaveTheFolderAreRefused(string name)
    {
        Assert.Throws<ArgumentException>(() => SafeFile.WriteText(name, "x"));
        Assert.Throws<ArgumentException>(() => SafeFile.ReadText(name));
        Assert.Throws<ArgumentException>(() => SafeFile.Delete(name));
    }

    [Fact]
    public void AFolderBesideWithALongerNameIsOutside() =>
        Assert.Throws<ArgumentException>(() => SafeFile.WriteText(DataFolder.Path + "2/a.txt", "x"));

    [Fact]
    public void FilesAreReplacedWholeAndOnlyTheirOwnerReadsThem()
    {
        string fullPath = DataFolder.Path + "/Documents//cache/str/a.json";

        SafeFile.WriteText(fullPath, "a longer text");
        SafeFile.WriteText("Documents/cache/str/a.json", "é");

        Assert.Equal("é", SafeFile.ReadText(fullPath));
        string file = Assert.Single(Directory.GetFiles(Path.GetDirectoryName(fullPath)!));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));

        SafeFile.DeleteFiles("Documents/cache/str");
        Assert.Null(SafeFile.ReadBytes(fullPath));
    }

    [Fact]
    public void PreferencesLastOnceSaved()
    {
        Preferences.SetInt("music", 1);
        Preferences.SetFloat("volume", 0.1f);
        Preferences.SetString("lang", "zt");
        Preferences.SetString("gone", "x");
        Preferences.Delete("gone");
        Assert.True(Preferences.Save());
        Preferences.SetInt("music", 2);

        ReadAgain();

        Assert.Equal(1, Preferences.GetInt("music"));
        Assert.Equal(0.1f, Preferences.GetFloat("volume"));
        Assert.Equal("zt", Preferences.GetString("lang"));
        Assert.Equal(7, Preferences.GetInt("lang", 7));
        Assert.False(Preferences.Has("gone"));
    }

    [Theory]
    [InlineData("{\"music\":1,")]
    [InlineData("")]
    [InlineData("[1]")]
    public void DamagedPreferencesAreSetAside(string text)
    {
        SafeFile.WriteText("preferences.json", text);

        Assert.Equal(5, Preferences.GetInt("music", 5));
        Preferences.SetInt("music", 3);
        Assert.True(Preferences.Save());

        ReadAgain();
        Assert.Equal(3, Preferences.GetInt("music"));
        Assert.Equal(text, SafeFile.ReadText("preferences.damaged.json"));
    }

    [Fact]
    public void PreferencesThatTheDiskRefusesAreSetAsideAndThePlayerIsTold()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that can't be read");
        var told = new List<DiskFault>();
        DiskTrouble.Listener = (fault, _) => told.Add(fault);
        // A file that is there and can't be read.
        File.CreateSymbolicLink(DataFolder.PathOf("preferences.json"), "/proc/self/mem");

        Assert.Equal(5, Preferences.GetInt("music", 5));
        Preferences.SetInt("music", 3);
        Assert.True(Preferences.Save());
        Engine.Web.Web.Settle(TimeSpan.FromMinutes(1));
        Engine.Web.Web.Pump();
        DiskTrouble.Listener = null;

        Assert.Equal([DiskFault.SettingsLost], told);
        ReadAgain();
        Assert.Equal(3, Preferences.GetInt("music"));
    }

    [Fact]
    public void SecretsLastAndAreNowhereInTheClear()
    {
        ProtectedStore.Set("accessToken", "token-123");
        ProtectedStore.Set("other", "x");
        ProtectedStore.Delete("other");

        ReadAgain();

        Assert.Equal("token-123", ProtectedStore.Get("accessToken"));
        Assert.Null(ProtectedStore.Get("other"));
        foreach (string file in Directory.GetFiles(DataFolder.Path, "*", SearchOption.AllDirectories))
        {
            Assert.DoesNotContain("token-123", File.ReadAllText(file));
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
    }

    [Theory]
    [InlineData("key")]
    [InlineData("secrets")]
    [InlineData("key", "secrets")]
    [InlineData("spare/key", "spare/secrets")]
    [InlineData("key", "spare/secrets")]
    public void OneCopyOfTheSecretsMayBeLostOrDamaged(params string[] names)
    {
        string[] files = [.. names.Select(name => Path.Combine(DataFolder.Path, "protected", name))];
        foreach (var harm in (Action<string>[])[File.Delete, Damage, file => File.WriteAllBytes(file, [])])
        {
            ProtectedStore.Set("accessToken", "token");
            Array.ForEach(files, harm);

            ReadAgain();
            Assert.Equal("token", ProtectedStore.Get("accessToken"));

            // The next start needs both copies again, though nothing has changed.
            ProtectedStore.Set("accessToken", "token");
            Assert.Equal(File.ReadAllBytes(DataFolder.PathOf("protected/key")), File.ReadAllBytes(DataFolder.PathOf("protected/spare/key")));
            Assert.Equal(File.ReadAllBytes(DataFolder.PathOf("protected/secrets")), File.ReadAllBytes(DataFolder.PathOf("protected/spare/secrets")));
            ReadAgain();
        }
    }

    [Fact]
    public void SecretsWithoutASoundCopyAreForgotten()
    {
        ProtectedStore.Set("accessToken", "old");
        Damage(DataFolder.PathOf("protected/secrets"));
        Damage(DataFolder.PathOf("protected/spare/secrets"));

        ReadAgain();

        Assert.Null(ProtectedStore.Get("accessToken"));
        ProtectedStore.Set("accessToken", "new");
        ReadAgain();
        Assert.Equal("new", ProtectedStore.Get("accessToken"));
    }

    [Fact]
    public void ASecretThatTheDiskRefusedIsKeptAtTheNextChance()
    {
        ProtectedStore.Set("other", "x");
        string file = Path.Combine(DataFolder.Path, "protected", "secrets");
        File.Delete(file);
        Directory.CreateDirectory(file);

        Assert.False(ProtectedStore.Set("accessToken", "new"));
        Assert.False(ProtectedStore.Set("accessToken", "new"));
        Assert.False(ProtectedStore.Delete("other"));
        Directory.Delete(file);
        Assert.True(ProtectedStore.Set("accessToken", "new"));

        ReadAgain();
        Assert.Equal(("new", null), (ProtectedStore.Get("accessToken"), ProtectedStore.Get("other")));
    }

    private static void Damage(string file)
    {
        byte[] bytes = File.ReadAllBytes(file);
        bytes[^1] ^= 1;
        File.WriteAllBytes(file, bytes);
    }

    /// <summary>Makes the stores forget what they hold, as a new start would.</summary>
    private static void ReadAgain() => DataFolder.Path = new string(DataFolder.Path);
}
