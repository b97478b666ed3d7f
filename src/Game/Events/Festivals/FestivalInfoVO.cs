namespace Game.Events.Festivals;

/// <summary>A flip board as the server lays it out.</summary>
public sealed class FestivalInfoVO : BaseVO
{
    public string? title;
    public int gemCost;
    public int refreshCostGems;

    /// <summary>Where the egg lay in the last round, from 1.</summary>
    public int egg;

    /// <summary>The step that the next flip plays for, from 0.</summary>
    public int step;

    /// <summary>The step that burn mode never turns, from 1.</summary>
    public int star7Pos;

    public FestivalRewardVO[]? cardsInfo;
    public bool burnState;
    public int burnScore;
    public int costScorePerSec;
    public int score2Burn;
    public int costItemId;
    public int itemLeft;
    public int itemCost;
    public int refreshItemCost;

    /// <summary>The tiles of the last round.</summary>
    public int[]? lastStates;

    [NotOnWire] public int curStep;
    [NotOnWire] public int curStar7Pos;

    /// <summary>A flip is on its way, and its answer decides whether the fire still burns.</summary>
    [NotOnWire] public bool burnLock;

    [NotOnWire] public bool curBurnState;
    [NotOnWire] public int curBurnScore;

    /// <summary>The real time at which the gauge stood at <see cref="curBurnScore"/>.</summary>
    [NotOnWire] public float fixTime;

    public float BurnValue => curBurnState ? curBurnScore - (Clock.RealTime - fixTime) * costScorePerSec : curBurnScore;

    public void Fix()
    {
        lastStates = FestivalFlipVO.StatesOf(egg, lastStates);
        (curStep, curStar7Pos) = (step, star7Pos);
        SetBurn(burnState, burnScore);
    }

    public void SetBurn(bool isBurning, int score) => (burnLock, curBurnState, curBurnScore, fixTime) = (false, isBurning, score, Clock.RealTime);
}
