namespace Game.MiniGames.SnowballFight;

public class AnimationClipVo
{
    public string? Name;
    public int Offset;
    public int Length;
}
