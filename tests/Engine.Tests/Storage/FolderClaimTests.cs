namespace Engine.Tests.Storage;

public sealed class FolderClaimTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-claim-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task WhoeverAsksHoweverSlowlyKeepsNobodyOutButAnotherClaimDoes()
    {
        FolderClaim.TryTake(folder)!.Dispose();
        Task<FolderClaim?> taking;
        using (File.Open(Directory.GetFiles(folder).Single(), FileMode.Open, FileAccess.Read, FileShare.ReadWrite))
        {
            taking = Task.Run(() => FolderClaim.TryTake(folder));
            await Task.Delay(300);
            Assert.False(taking.IsCompleted);
        }

        using var claim = await taking;
        Assert.NotNull(claim);
        Assert.Null(FolderClaim.TryTake(folder));
    }

    [Fact]
    public void AFolderThatIsNotThereIsNoClaimOfOthers() =>
        Assert.Throws<DirectoryNotFoundException>(() => FolderClaim.TryTake(Path.Combine(folder, "gone")));
}
