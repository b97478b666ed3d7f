namespace Game.MiniGames.SnowballFight;

public sealed class AnimationState
{
    /// <summary>The number of the first frame.</summary>
    public int start;

    /// <summary>The frames after the first.</summary>
    public int frameCount;
}
