namespace Game.Tests.App;

/// <summary>A module is written as its name, with "+" when what lies beneath it stays visible; the stack begins at its bottom.</summary>
public sealed class ModuleStackTests
{
    private readonly List<string> calls = [];
    private readonly ModuleStackProxy stack = new();

    [Theory]
    [InlineData("", "Home", "show Home")]
    [InlineData("Home", "Dialog+", "show Dialog")]
    [InlineData("Home", "Shop", "hide Home, hide Home, show Shop")]
    [InlineData("Quest Home Shop+ Dialog+", "Deck", "hide Dialog, hide Dialog, hide Shop, hide Home, show Deck")]
    public void PushingHidesWhatIsCovered(string open, string module, string expected)
    {
        Open(open);

        Push(module);

        Assert.Equal(expected, Calls);
    }

    [Theory]
    [InlineData("", true, "")]
    [InlineData("Home", true, "hide Home")]
    [InlineData("Quest Home Shop+ Dialog+", true, "hide Dialog, Shop hears of Dialog, show Shop, show Home")]
    [InlineData("Quest Home Shop", true, "hide Shop, Home hears of Shop, show Home")]
    [InlineData("Home Shop", false, "hide Shop")]
    public void PoppingShowsWhatWasCovered(string open, bool showNext, string expected)
    {
        Open(open);

        stack.PopModule(showNext);

        Assert.Equal(expected, Calls);
    }

    [Theory]
    [InlineData(false, "hide A, show C")]
    [InlineData(true, "hide A, C hears of A, show C")]
    public void PoppingSkipsIgnoredModules(bool tellsNext, string expected)
    {
        Open("C B B A");

        stack.PopModule(["B"], true, tellsNext);

        Assert.Equal(expected, Calls);
        Assert.Equal("C", Stack);
    }

    [Theory]
    [InlineData(false, "close A, close B")]
    [InlineData(true, "close A, close B, close C")]
    public void ClearingClosesTheVisibleGroupOrAll(bool force, string expected)
    {
        Open("C B A+");

        stack.ClearModule(force);

        Assert.Equal((expected, 0, ""), (Calls, stack.StackModuleCount(), stack.PeekModule()));
    }

    [Fact]
    public void DeletingAModuleKeepsTheFlagsOfTheOthers()
    {
        Open("C B A+");

        stack.DelModule(1);
        stack.DelModule(5);
        Assert.Equal(("C A", ""), (Stack, Calls));

        stack.PushModule(new Module("D", calls));
        Assert.Equal("hide A, hide A, hide C, show D", Calls);
    }

    [Theory]
    [InlineData(null, "hide Shop, Arena hears of Shop, hide Arena, Home hears of Arena, show Home, show Home")]
    [InlineData("Deck", "hide Shop, Arena hears of Shop, hide Arena, hide Arena, show Deck, show Deck")]
    [InlineData("Dialog+", "hide Shop, Arena hears of Shop, show Dialog, show Dialog, show Arena")]
    public void AModuleMayLeaveOrOpenAnotherWhenItIsReturnedTo(string? opens, string expected)
    {
        Push("Home");
        stack.PushModule(new Module("Arena", calls) { Returned = opens == null ? () => stack.PopModule() : () => Push(opens) });
        Open("Shop");

        stack.PopModule();

        Assert.Equal(expected, Calls);
    }

    [Fact]
    public void ADialogCanBecomeAScreen()
    {
        Open("C B A+");

        stack.UpdateBottomModuleState("B", false);
        Assert.Equal("", Calls);

        stack.UpdateBottomModuleState("A", false);
        Assert.Equal("hide B", Calls);
    }

    private string Calls => string.Join(", ", calls);

    private string Stack => string.Join(" ", stack.moduleStack.Reverse().Select(module => module.GetModuleName()));

    private void Open(string modules)
    {
        foreach (string module in modules.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Push(module);
        calls.Clear();
    }

    private void Push(string module) => stack.PushModule(new Module(module.TrimEnd('+'), calls), module.EndsWith('+'));

    private sealed class Module(string name, List<string> calls) : IViewModule
    {
        public Action? Returned { get; init; }

        public string GetModuleName() => name;

        public void HideModule() => calls.Add($"hide {name}");

        public void ShowView() => calls.Add($"show {name}");

        public void ReturnFromModule(string lastModuleName)
        {
            calls.Add($"{name} hears of {lastModuleName}");
            Returned?.Invoke();
        }

        public void PopupModule() => calls.Add($"close {name}");
    }
}
