namespace Game.MiniGames.SnowballFight;

public class MonsterAnimationVo
{
    public Dictionary<string, AnimationClipVo> animationList = [];
}
