namespace Game.Asleep.Snowballs;

public sealed class AnimationClipVo
{
    public string? Name;
    public int Offset;
    public int Length;
}
