namespace Engine.Tests.Scene;

public sealed class FollowTests : WorldTest
{
    private readonly List<string> shown = [];
    private int gold = 5;

    public FollowTests() => Root.SetParent(World.Root);

    [Fact]
    public void AValueIsShownOnceForEachChangeAndWhileItCanBeSeen()
    {
        var purse = Purse("purse");
        Frames();
        Expect("purse 5");
        (gold, gold) = (6, 7);
        Frames(2);
        Expect("purse 7");

        purse.Active = false;
        gold = 8;
        Frames();
        Expect("");
        purse.Active = true;
        Frames(2);
        Expect("purse 8");

        purse.Destroy();
        gold = 9;
        Frames();
        Expect("");
    }

    [Fact]
    public void WhatAppearsByAChangeIsTrueInTheSameFrame()
    {
        new ViewObject("shop", Root).Add<Marker>().Follow(() => gold > 5, isRich =>
        {
            if (isRich)
                Purse("offer");
        });
        Frames();
        gold = 6;
        Frames();
        Expect("offer 6");
    }

    [Fact]
    public void AValueThatIsHeldBackIsShownOnceItMayChange()
    {
        bool isFlying = true;
        Purse("purse", () => isFlying);
        Frames();
        gold = 6;
        Frames();
        Expect("purse 5");
        isFlying = false;
        Frames();
        Expect("purse 6");
    }

    [Fact]
    public void OneThatFailsLeavesTheOthersAlone()
    {
        var part = new ViewObject("part", Root).Add<Marker>();
        part.Follow<int>(() => throw new InvalidOperationException("no model yet"), _ => { });
        part.Follow(() => gold, count => shown.Add($"part {count}"));
        Frames();
        Expect("part 5");
        Assert.Contains("no model yet", Assert.Single(Errors));
        Errors.Clear();
    }

    private ViewObject Purse(string name, Func<bool>? isHeldBack = null)
    {
        var purse = new ViewObject(name, Root);
        purse.Add<Marker>().Follow(() => gold, count => shown.Add($"{name} {count}"), isHeldBack);
        return purse;
    }

    private void Expect(string all)
    {
        Assert.Equal(all, string.Join(",", shown));
        shown.Clear();
    }

    private sealed class Marker : Component;
}
