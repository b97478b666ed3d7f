namespace Engine.Tweens;

/// <summary>
/// A player whose clips are states: the object appears in the entry state, and flags and ends lead from state to state.
/// </summary>
public sealed class StateAnimator : ClipPlayer
{
    /// <summary>By default the first clip.</summary>
    public string? Entry;

    private readonly HashSet<string> flags = [];

    public StateAnimator() => PlaysOnShow = true;

    /// <summary>Goes over to the state that waits for this change, if there is one.</summary>
    public void SetFlag(string name, bool value)
    {
        if (value ? !flags.Add(name) : !flags.Remove(name))
            return;
        string change = value ? name : "!" + name;
        if (Clips.Find(state => state.When == change) is { } state)
            Play(state.Name);
    }

    private protected override Clip? FirstClip => Entry == null ? base.FirstClip : Clips.Find(state => state.Name == Entry);
}
