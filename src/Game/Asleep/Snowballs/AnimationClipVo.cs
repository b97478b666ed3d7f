namespace Game.Asleep.Snowballs;

public class AnimationClipVo
{
    public string? Name;
    public int Offset;
    public int Length;
}
