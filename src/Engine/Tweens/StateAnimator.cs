namespace Engine.Tweens;

/// <summary>Moves its object from state to state; each state plays a clip of the object's player.</summary>
public class StateAnimator : Component
{
    public List<AnimatorState> States = [];

    /// <summary>The state that the object appears in; by default the first.</summary>
    public string Entry = "";

    public string CurrentState { get; private set; } = "";

    public void Play(string state) => CurrentState = state;

    public void SetFlag(string name, bool value) { }

    public bool GetFlag(string name) => false;
}
