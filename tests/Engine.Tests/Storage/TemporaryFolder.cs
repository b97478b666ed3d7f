namespace Engine.Tests.Storage;

/// <summary>A data folder of a test's own, gone afterwards.</summary>
public sealed class TemporaryFolder : IDisposable
{
    private readonly string before = DataFolder.Path;

    public TemporaryFolder()
    {
        DataFolder.Path = Directory.CreateTempSubdirectory("valmoor-test-").FullName;
    }

    public void Dispose()
    {
        Directory.Delete(DataFolder.Path, recursive: true);
        DataFolder.Path = before;
    }
}
