namespace Game.Home.Bars;

/// <summary>Points that come back one by one up to a maximum: stamina or mana.</summary>
public readonly record struct RecoveringPoints(int Points, int Most, int SecondsEach, float UntilNext)
{
    public bool IsFull => Points >= Most;

    public float UntilFull => IsFull ? 0 : UntilNext + SecondsEach * (Most - Points - 1);

    /// <summary>What quests take, as it stands now.</summary>
    public static RecoveringPoints StaminaOf(PlayerInfo player, QuestMode mode) => (mode == QuestMode.EQM_Nightmare
        ? new RecoveringPoints(player.curNAP, player.maxNAP, player.recoverNAPSpeed, player.recoverNAP)
        : new RecoveringPoints(player.curAP, player.maxAP, player.recoverAPSpeed, player.recoverAP)).After(Age(player));

    /// <summary>What battles take, as it stands now.</summary>
    public static RecoveringPoints ManaOf(PlayerInfo player, QuestMode mode) => (mode == QuestMode.EQM_Nightmare
        ? new RecoveringPoints(player.curNBP, player.maxNBP, player.recoverNBPSpeed, player.recoverNBP)
        : new RecoveringPoints(player.curBP, player.maxBP, player.recoverBPSpeed, player.recoverBP)).After(Age(player));

    public RecoveringPoints After(float seconds)
    {
        float left = UntilNext - seconds;
        if (left > 0 || SecondsEach <= 0 || IsFull)
            return this with { UntilNext = Math.Max(left, 0) };
        int gained = 1 + (int)(-left / SecondsEach);
        return this with { Points = Math.Min(Points + gained, Most), UntilNext = left + gained * SecondsEach };
    }

    // The record's numbers are those of its arrival.
    private static float Age(PlayerInfo player) => Clock.RealTime - player.fixData.updateTime;
}
