namespace Game.Asleep.Snowballs;

public class MonsterAnimationVo
{
    public Dictionary<string, AnimationClipVo> animationList = [];
}
