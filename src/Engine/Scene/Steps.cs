namespace Engine.Scene;

/// <summary>The frame steps of all components that are shown; hidden ones aren't looked at.</summary>
internal static class Steps
{
    private static readonly StepList Frames = new(c => c.frameSlot, (c, slot) => c.frameSlot = slot);
    private static readonly StepList LateFrames = new(c => c.lateSlot, (c, slot) => c.lateSlot = slot);
    private static readonly StepList FixedSteps = new(c => c.fixedSlot, (c, slot) => c.fixedSlot = slot);
    private static readonly StepList Followers = new(c => c.followSlot, (c, slot) => c.followSlot = slot);
    private static readonly List<Component> Newcomers = [];

    public static void Add(Component component)
    {
        var kind = component.Kind;
        if (!component.hadFirstFrame)
            Newcomers.Add(component);
        if (kind.HasFrame)
            Frames.Add(component);
        if (kind.HasLateFrame)
            LateFrames.Add(component);
        if (kind.HasFixedStep)
            FixedSteps.Add(component);
        if (component.followed != null)
            AddFollower(component);
    }

    public static void AddFollower(Component component)
    {
        if (component.followSlot < 0)
            Followers.Add(component);
    }

    public static void Remove(Component component)
    {
        Frames.Remove(component);
        LateFrames.Remove(component);
        FixedSteps.Remove(component);
        Followers.Remove(component);
    }

    public static void RunFrame()
    {
        for (int i = 0; i < Newcomers.Count; i++)
        {
            var component = Newcomers[i];
            if (component.hadFirstFrame || component.IsGone || !component.IsRunning)
                continue;
            component.hadFirstFrame = true;
            Life.Call(component, static c => c.FirstFrame(), nameof(Component.FirstFrame));
        }

        Newcomers.Clear();
        Frames.Run(static c => c.Frame(), nameof(Component.Frame));
    }

    public static void RunLateFrame() => LateFrames.Run(static c => c.LateFrame(), nameof(Component.LateFrame));

    public static void RunFixedStep() => FixedSteps.Run(static c => c.FixedStep(), nameof(Component.FixedStep));

    /// <summary>Looks at the values that shown components follow, also of those that appear by it.</summary>
    public static void RunFollowed() => Followers.RunWithNewcomers(static c => c.ShowFollowed());
}
