using System.Globalization;

namespace Engine.Tests.Scene;

public sealed class LifeTests : WorldTest
{
    private static readonly List<string> Hooks = [];

    public LifeTests()
    {
        Hooks.Clear();
        Root.SetParent(World.Root);
    }

    [Fact]
    public void HooksRunInPassesChildrenFirst()
    {
        var template = Tree();

        template.Copy(Root);
        Assert.Equal("child Created,parent Created,child Enabled,parent Enabled,child FirstShown,parent FirstShown", Heard());

        Frames(2);
        Assert.Equal("child FirstFrame,parent FirstFrame,child Frame,parent Frame,child Frame,parent Frame", Heard());
    }

    [Fact]
    public void AllStepsComeAfterTheFirstFrame()
    {
        new ViewObject("early", Root).Add<Stepper>().Made = () => new ViewObject("late", Root).Add<Stepper>();

        Frames();
        Assert.Equal("early FirstFrame,early Frame,early LateFrame", Heard());
        Frames();
        Assert.StartsWith("early FixedStep,early FixedStep,late FirstFrame,early Frame,late Frame", Heard());
    }

    [Fact]
    public void AHiddenTemplateGivesAHiddenCopyThatIsOnlyCreated()
    {
        var template = Tree();
        template.Active = false;

        var copy = template.Copy(Root);
        Frames();
        Assert.Equal("child Created,parent Created", Heard());

        copy.Active = true;
        copy.Active = false;
        copy.Active = true;
        Assert.Equal(
            "child Enabled,parent Enabled,child FirstShown,parent FirstShown,child Disabled,parent Disabled,child Enabled,parent Enabled",
            Heard());
    }

    [Fact]
    public void ADestroyedObjectIsGoneAtOnceAndHearsItsLastHooksAtTheEndOfTheFrame()
    {
        var copy = Tree().Copy(Root);
        var parent = copy.Get<Listener>()!;
        Heard();

        copy.Destroy();
        Assert.False(parent.IsAlive());
        Assert.False(copy.Add<Listener>().IsAlive());
        Assert.Empty(Root.Children);
        Assert.Equal("", Heard());

        Frames();
        Assert.Equal("child Disabled,parent Disabled,child Destroyed,parent Destroyed", Heard());
    }

    [Fact]
    public void AFailingHookEndsOnlyThatCall()
    {
        var copy = Tree().Copy(Root);
        copy.Find("child")!.Get<Listener>()!.FailsIn = "Frame";
        Heard();

        Frames();
        Assert.Equal("child FirstFrame,parent FirstFrame,child Frame,parent Frame", Heard());
        Assert.Contains("Frame of Listener", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ACopyPointsIntoItselfAndStartsWithoutState()
    {
        var template = Tree();
        var holder = template.Add<Holder>();
        holder.Inside = template.Find("child")!.Get<Listener>();
        holder.Outside = Root;
        holder.Many = [template.Find("child")!, Root];
        holder.Text = "set";
        holder.State = 5;

        var copy = holder.Copy(Root);
        Assert.Same(copy.Object.Find("child")!.Get<Listener>(), copy.Inside);
        Assert.Same(Root, copy.Outside);
        Assert.Equal([copy.Object.Find("child")!, Root], copy.Many);
        Assert.NotSame(holder.Many, copy.Many);
        Assert.Equal("set", copy.Text);
        Assert.Equal(0, copy.State);
    }

    [Fact]
    public void ChildrenMayGoWhileOneLoopsOverThem()
    {
        for (int i = 0; i < 5; i++)
            _ = new ViewObject(i.ToString(CultureInfo.InvariantCulture), Root);
        int seen = 0;
        foreach (var child in Root.Children)
        {
            seen++;
            child.Destroy();
        }

        Assert.Equal(5, seen);
        Assert.Empty(Root.Children);
    }

    private static ViewObject Tree()
    {
        var parent = new ViewObject("parent");
        parent.Add<Listener>();
        new ViewObject("child", parent).Add<Listener>();
        return parent;
    }

    private static string Heard()
    {
        string all = string.Join(',', Hooks);
        Hooks.Clear();
        return all;
    }

    public sealed class Listener : Component
    {
        public string? FailsIn;

        protected override void Created() => Hear("Created");

        protected override void Enabled() => Hear("Enabled");

        protected override void FirstShown() => Hear("FirstShown");

        protected override void FirstFrame() => Hear("FirstFrame");

        protected override void Frame() => Hear("Frame");

        protected override void Disabled() => Hear("Disabled");

        protected override void Destroyed() => Hear("Destroyed");

        private void Hear(string hook)
        {
            Hooks.Add($"{Object.Name} {hook}");
            if (hook == FailsIn)
                throw new InvalidOperationException("as asked");
        }
    }

    public sealed class Stepper : Component
    {
        /// <summary>Runs in the first of the frame steps.</summary>
        public Action? Made;

        protected override void FirstFrame() => Hear("FirstFrame");

        protected override void Frame()
        {
            Hear("Frame");
            Made?.Invoke();
            Made = null;
        }

        protected override void LateFrame() => Hear("LateFrame");

        protected override void FixedStep() => Hear("FixedStep");

        private void Hear(string step) => Hooks.Add($"{Object.Name} {step}");
    }

    public sealed class Holder : Component
    {
        public Listener? Inside;
        public ViewObject? Outside;
        public List<ViewObject>? Many;
        public string? Text;

        [NotCopied] public int State;
    }
}
