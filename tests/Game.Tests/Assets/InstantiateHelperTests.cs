using System.Numerics;

namespace Game.Tests.Assets;

public sealed class InstantiateHelperTests
{
    [Fact]
    public void CopiesComeOneAFrameAndHidden()
    {
        using var game = new GameHost();
        var container = new ViewObject("Container", World.Root);
        var template = new ViewObject("Template").Add<Sprite>();
        template.LocalPosition = new Vector3(3, 4, -5);
        var steps = new List<int>();
        Sprite[]? all = null;

        InstantiateHelper.MultiInstantiateRoutine(container, template, 3, (i, _) => steps.Add(i), items => all = items);
        Assert.Equal([0], steps);
        game.Step();
        game.Step();
        Assert.Null(all);
        game.Step();

        Assert.Equal([0, 1, 2], steps);
        Assert.Equal(container.Children.ToArray(), all!.Select(item => item.Object));
        Assert.DoesNotContain(all!.Append(template), item => item.Object.Active);
        Assert.Equal(new Vector3(0, 0, -5), InstantiateHelper.Instantiate(container, template).LocalPosition);
        InstantiateHelper.MultiInstantiateRoutine(container, template, -1, null, items => all = items);
        Assert.Empty(all!);
    }
}
