namespace Game.Asleep.Snowballs;

public sealed class MonsterAnimationVo
{
    public Dictionary<string, AnimationClipVo> animationList = [];
}
