namespace Game.Quests.Walks;

/// <summary>What a <see cref="WalkView"/> tells its mediator when an animation has ended.</summary>
public static class WalkEvents
{
    public const string StopWalk = "StopWalk";
    public const string EndItemAnim = "EndItemAnim";
    public const string CloseNpcDialog = "CloseNpcDialog";
    public const string EndBossAppear = "EndBossAppear";
    public const string EndStageComplete = "EndStageComplete";
    public const string OnFadeOutEnd = "OnFadeOutEnd";
}
