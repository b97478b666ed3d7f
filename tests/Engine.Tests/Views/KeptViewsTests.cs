using Engine.Tests.Storage;

namespace Engine.Tests.Views;

public sealed class KeptViewsTests : ViewTest
{
    private static readonly string[] Names = ["First", "Second", "Third"];

    private readonly TemporaryFolder folder = new();

    private static string KeptFile => DataFolder.PathOf("Views");

    public override void Dispose()
    {
        KeptViews.Close();
        folder.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("half a piece and others behind it")]
    [InlineData("a piece twice")]
    [InlineData("a damaged sector")]
    [InlineData("a damaged head")]
    [InlineData("nothing")]
    public void AFaultyFileCostsNoStart(string fault)
    {
        foreach (string name in Names)
            Write($"{name}.xml", $"""<Label name="{name}" text="{name}"/>""");
        Start();
        byte[] sound = File.ReadAllBytes(KeptFile);
        int last = sound.AsSpan().LastIndexOf("Second"u8);
        byte[] zeros = new byte[40];
        File.WriteAllBytes(KeptFile, fault switch
        {
            "half a piece and others behind it" => [.. sound, .. sound.AsSpan(last - 60, 70), .. sound.AsSpan(last)],
            "a piece twice" => [.. sound, .. sound],
            "a damaged sector" => [.. sound.AsSpan(0, last), .. zeros, .. sound.AsSpan(last + zeros.Length)],
            "a damaged head" => [.. zeros, .. sound.AsSpan(zeros.Length)],
            _ => [],
        });

        Start();
        Start();
    }

    [Fact]
    public void OfANearlyFullDiskNothingIsTaken()
    {
        foreach (string name in Names)
            Write($"{name}.xml", $"""<Label name="{name}" text="{name}"/>""");
        using (new NearlyFullDisk())
            Start();
        Assert.Equal(0, new FileInfo(KeptFile).Length);
        Start();
        Assert.NotEqual(0, new FileInfo(KeptFile).Length);
    }

    private static void Start()
    {
        Resources.Reload();
        KeptViews.Open();
        foreach (string name in Names)
            Assert.Equal(name, Resources.Template(name)!.Get<Label>()!.Text);
        Assert.All(Names, name => Assert.True(KeptViews.Has(name)));
        KeptViews.Close();
    }
}
