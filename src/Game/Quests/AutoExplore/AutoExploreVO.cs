namespace Game.Quests.AutoExplore;

/// <summary>How an exploration stands, and what can be chosen for the next.</summary>
public class AutoExploreVO : BaseVO
{
    /// <summary>1 from the start of an exploration until its finds are collected.</summary>
    public int status;

    public List<ExplorePlanVO>? plans;
    public BattleReplayItemVO? deck;
    public List<RewardBaseVO>? rewards;

    /// <summary>Seconds until there is news.</summary>
    public int nextCountDown;

    /// <summary>The new entries of the log: the kind of each, and its place in <see cref="rewards"/> or -1.</summary>
    public List<List<int>>? process;

    /// <summary>For each entry its experience, bonus and gold.</summary>
    public List<List<int>>? mustHave;

    /// <summary>The areas of both modes.</summary>
    public List<MapItemVO>? maps;

    /// <summary>Seconds until the end, when the server answered.</summary>
    public int finishCountDown;
}
