namespace Game.Quests.AutoExplore;

public sealed class ExplorePlanVO
{
    /// <summary>In seconds.</summary>
    public int duration;

    public int steps;

    /// <summary>The mana potions that it may use.</summary>
    public int maxBP;

    /// <summary>The stamina potions that it costs in the chosen area; below 0 when more stamina comes back than it takes.</summary>
    [NotOnWire] public int NeedsAP;

    /// <param name="secondsPerPoint">How fast stamina comes back; what does so meanwhile needs no potion.</param>
    /// <param name="maxAP">What one potion fills.</param>
    public int CalculateNeedsAp(int moveCost, int secondsPerPoint, int maxAP)
    {
        int regained = secondsPerPoint > 0 ? duration / secondsPerPoint : 0;
        return (int)Math.Ceiling((double)(moveCost * steps - regained) / Math.Max(1, maxAP));
    }
}
