namespace Game.Tests.Cards;

public sealed class SortSelectorTests : IDisposable
{
    private readonly GameHost game = new();
    private readonly List<string> sorts = [];

    public void Dispose()
    {
        game.Dispose();
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AnotherClickTurnsTheOrderRoundAndOneKeyAloneShowsIt()
    {
        var panel = Open("Views/SortSelector");
        panel.optionSlectedHandler += (_, chosen) =>
        {
            var key = (SortOptionCfg)chosen.data!;
            sorts.Add($"{key.prop}{(key.isDesc ? "-" : "+")}");
        };

        foreach (int button in new[] { 2, 2, 3, 2, 0, 0 })
            Click(panel, button);
        Assert.Equal(["HP-", "HP+", "ATK-", "HP-", "get-", "get+"], sorts);
        Assert.DoesNotContain(panel.Object.GetAll<SortOption>(), option => option.go_desc!.Active || option.go_esc!.Active);

        Click(panel, 5);
        Assert.Equal(["star"], panel.Object.GetAll<SortOption>().Where(option => option.go_desc!.Active).Select(option => sorts[^1][..^1]));
    }

    [Fact]
    public void FiltersAreThereForThoseWhoListen()
    {
        var chosen = new List<object?>();
        var panel = Open("Views/CatalogFilter", view =>
        {
            view.clanOptionSelectedHandler += (_, value) => chosen.Add(value.data);
            view.resetOptionSelectedHandler += (_, value) => chosen.Add(value.data);
        });

        Assert.Equal([30, 31, 32, 33, 60], panel.Object.GetAll<SortOption>().Select(option => option.index).Order());
        Click(panel, 32);
        Click(panel, 60);
        Assert.Equal([2, 0], chosen);
        Assert.Equal(2, panel.clanSortIndex);
    }

    [Fact]
    public void AHiddenPanelIsClosedAndTheBackKeyClosesAnOpenOne()
    {
        var panel = Open("Views/SortSelector");
        float closed = panel.aniPos.LocalPosition.X;

        panel.Toggle();
        game.Step(0.5f);
        Assert.True(panel.aniPos.LocalPosition.X < closed);
        panel.OnBackButton();
        game.Step(0.5f);
        Assert.Equal(closed, panel.aniPos.LocalPosition.X);

        panel.Toggle();
        game.Step(0.5f);
        panel.SetActive(false);
        panel.Toggle();
        panel.SetActive(true);
        Assert.Equal(closed, panel.aniPos.LocalPosition.X);
    }

    private SortSelector Open(string view, Action<SortSelector>? listen = null)
    {
        var panel = game.Show(view).GetInChildren<SortSelector>()!;
        listen?.Invoke(panel);
        game.Step();
        return panel;
    }

    private static void Click(SortSelector panel, int button) =>
        panel.OnSelected(panel.Object.GetAll<SortOption>().Single(option => option.index == button));
}
