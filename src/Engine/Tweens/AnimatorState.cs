namespace Engine.Tweens;

public sealed class AnimatorState
{
    public string Name = "";

    /// <summary>By default the clip of the state's name.</summary>
    public string Clip = "";
}
