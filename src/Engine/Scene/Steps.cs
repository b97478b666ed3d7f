namespace Engine.Scene;

/// <summary>The frame steps of all components that are shown; hidden ones aren't looked at.</summary>
internal static class Steps
{
    private static readonly StepList frames = new(c => c.frameSlot, (c, slot) => c.frameSlot = slot);
    private static readonly StepList lateFrames = new(c => c.lateSlot, (c, slot) => c.lateSlot = slot);
    private static readonly StepList fixedSteps = new(c => c.fixedSlot, (c, slot) => c.fixedSlot = slot);
    private static readonly StepList followers = new(c => c.followSlot, (c, slot) => c.followSlot = slot);
    private static readonly List<Component> newcomers = [];

    public static void Add(Component component)
    {
        ComponentKind kind = component.Kind;
        if (!component.hadFirstFrame)
            newcomers.Add(component);
        if (kind.HasFrame)
            frames.Add(component);
        if (kind.HasLateFrame)
            lateFrames.Add(component);
        if (kind.HasFixedStep)
            fixedSteps.Add(component);
        if (component.followed != null)
            AddFollower(component);
    }

    public static void AddFollower(Component component)
    {
        if (component.followSlot < 0)
            followers.Add(component);
    }

    public static void Remove(Component component)
    {
        frames.Remove(component);
        lateFrames.Remove(component);
        fixedSteps.Remove(component);
        followers.Remove(component);
    }

    public static void RunFrame()
    {
        for (int i = 0; i < newcomers.Count; i++)
        {
            Component component = newcomers[i];
            if (component.hadFirstFrame || component.IsGone || !component.IsRunning)
                continue;
            component.hadFirstFrame = true;
            Life.Call(component, static c => c.FirstFrame(), nameof(Component.FirstFrame));
        }

        newcomers.Clear();
        frames.Run(static c => c.Frame(), nameof(Component.Frame));
    }

    public static void RunLateFrame() => lateFrames.Run(static c => c.LateFrame(), nameof(Component.LateFrame));

    public static void RunFixedStep() => fixedSteps.Run(static c => c.FixedStep(), nameof(Component.FixedStep));

    /// <summary>Looks at the values that shown components follow, also of those that appear by it.</summary>
    public static void RunFollowed() => followers.RunWithNewcomers(static c => c.ShowFollowed());
}
