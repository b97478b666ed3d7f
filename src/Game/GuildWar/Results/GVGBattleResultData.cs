namespace Game.GuildWar.Results;

/// <summary>The standing of a battle on the battleground, or its result.</summary>
public sealed class GVGBattleResultData
{
    /// <summary>1 won, -1 still running, else lost.</summary>
    public int win;

    public GVGBattleResultGuildVO? myself;
    public GVGBattleResultGuildVO? enemy;

    /// <summary>A single empty entry says that there are none.</summary>
    public List<QuestRewardNewVO>? rewards;

    /// <summary>Per cent more spoils.</summary>
    public int gvgBattleRewardsDrop;

    public bool IsRunning => win == -1;
}
