namespace Game.Battle.Results;

/// <summary>The reply to a battle against a boss.</summary>
public class PVEInfoVO : BaseVO
{
    public BattleInfoVO? battle;
    public RewardInfoVO? rewards;

    /// <summary>Where the battle was started.</summary>
    public string? source;

    public int bossCount;

    /// <summary>The score of the dot game, which is asked for after the battle.</summary>
    public SubmitPointsRetVO? submitPointsRet;

    /// <summary>The dot game runs during the player's card skills.</summary>
    public bool showClick;

    /// <summary>The dot game is explained first.</summary>
    public bool showTip;

    /// <summary>Skills are explained first.</summary>
    public bool showSkillDesc;

    /// <summary>The battle completes an area of a city event.</summary>
    public bool cityCompleting;

    public BossTowerMapBattleVO? bossTowerMapInfo;
}
