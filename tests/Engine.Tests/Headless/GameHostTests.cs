using System.Numerics;

namespace Engine.Tests.Headless;

public sealed class GameHostTests : IDisposable
{
    private readonly GameHost host = new();

    public GameHostTests() => host.Show("Views/Gallery");

    public void Dispose()
    {
        host.Dispose();
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void APlayerTapsTypesAndScrolls()
    {
        host.Tap("Remember me");
        host.Tap("name");
        host.Type("Aranel");
        Assert.False(host.Get<CheckBox>("check").IsChecked);
        Assert.Contains("Aranel", host.Texts);

        Assert.DoesNotContain("Row 9", host.Texts);
        host.Drag("Row 3", new Vector2(0, 300));
        host.WaitFor("Row 9");
        Assert.DoesNotContain("Row 1", host.Texts);

        host.Tap("Medium");
        host.Tap("High");
        Assert.Equal("High", host.Get<PopupList>("popup").Selection);
    }

    [Fact]
    public void WhatIsCoveredOrMissingCanNotBeTapped()
    {
        ViewReader.Read("Mask.xml", "<group><mask/></group>", [])!.CopyInPlace(host.Find("Gallery"));

        Assert.Contains("is in front of it", Assert.Throws<InvalidOperationException>(() => host.Tap("Gold")).Message);
        Assert.Contains("no \"Silver\"", Assert.Throws<InvalidOperationException>(() => host.Tap("Silver")).Message);
    }

    [Fact]
    public void TimePassesForClientAndServerAlikeAndOnlyInSteps()
    {
        var start = Clock.UtcNow;
        bool rang = false;
        using var timer = host.Time.Provider.CreateTimer(_ => rang = true, null, TimeSpan.FromSeconds(1), Timeout.InfiniteTimeSpan);

        host.Step(0.9f);
        Assert.False(rang);
        host.Step(0.2f);

        Assert.True(rang);
        Assert.InRange((Clock.UtcNow - start).TotalSeconds, 1.1, 1.2);
    }
}
