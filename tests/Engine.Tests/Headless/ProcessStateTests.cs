namespace Engine.Tests.Headless;

public sealed class ProcessStateTests
{
    [Fact]
    public void StaticFieldsGetTheirFirstValuesBack()
    {
        First.Count = 7;
        First.Name = "changed";
        First.Known.Add("new");
        First.Raise += () => { };
        Second.Current = new object();
        object instance = Second.Instance;

        ProcessState.Reset(typeof(First), typeof(Second));

        Assert.Equal((3, null), (First.Count, First.Name));
        Assert.Equal(["old"], First.Known);
        Assert.False(First.HasListeners);
        Assert.Null(Second.Current);
        Assert.NotSame(instance, Second.Instance);
        Assert.Same(Second.Instance, Second.Registered);
    }

    [Fact]
    public void TheWholeGameCanBePutBack()
    {
        ProcessState.Reset();
        ProcessState.Reset();
    }

    private static class First
    {
        public static int Count = 3;
        public static string? Name;
        public static readonly List<string> Known = ["old"];

        public static event Action? Raise;

        public static bool HasListeners => Raise != null;
    }

    private sealed class Second
    {
        public static readonly Second Instance = new();
        public static object? Current;

        private Second() => Registered = this;

        public static Second? Registered { get; private set; }
    }
}
