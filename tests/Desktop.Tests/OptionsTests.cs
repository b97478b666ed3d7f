namespace Desktop.Tests;

public sealed class OptionsTests
{
    [Theory]
    [InlineData("--size", "1280x")]
    [InlineData("--size", "0x720")]
    [InlineData("--frames", "-1")]
    [InlineData("--data")]
    [InlineData("--at", "auction", "--data", "mine")]
    [InlineData("inbox", "guild")]
    [InlineData("--veiw", "Views/Gallery")]
    public void WhatCantBeUnderstoodIsNamed(params string[] arguments)
    {
        Assert.False(Options.TryRead(arguments, out _, out string problem));
        Assert.Contains(arguments.First(argument => argument != "inbox"), problem);
    }

    [Fact]
    public void PlaceAndOptionsComeInAnyOrder()
    {
        Assert.True(Options.TryRead(["--size", "960x720", "inbox", "--shot", "a.png"], out var options, out _));
        Assert.Equal(("inbox", (960, 720), "a.png"), (options.Place, options.Size, options.Shot));
        Assert.NotNull(options.Frames);
    }
}
