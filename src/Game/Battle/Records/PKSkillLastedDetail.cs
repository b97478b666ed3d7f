namespace Game.Battle.Records;

/// <summary>An effect that stays on a squad for some rounds.</summary>
public sealed class PKSkillLastedDetail
{
    public int lastRound;

    /// <summary>How often it can act; below 1 without a limit.</summary>
    public int lastChance;

    public int RoundHP;

    /// <summary>The change of attack while it lasts.</summary>
    public long RoundATK;

    public ReplaceRule replaceRule;

    // Counted by the client during playback.
    public int roundCounter;
    public int chanceCounter;

    // Taken by the client from the skill.
    public string? skillSubtype;
    public int priority;

    public bool isValid => roundCounter < lastRound && (lastChance < 1 || chanceCounter < lastChance);

    private int RoundsLeft => lastRound - roundCounter;

    /// <summary>Whether this new effect takes the place of an older one; its own rule decides.</summary>
    public bool shouldReplace(PKSkillLastedDetail anotherDetail) =>
        replaceRule == ReplaceRule.LessRound ? RoundsLeft < anotherDetail.RoundsLeft : priority >= anotherDetail.priority;

    public PKSkillLastedDetail CopyFrom(PKSkillLastedDetail anotherDetail)
    {
        lastRound = anotherDetail.lastRound;
        lastChance = anotherDetail.lastChance;
        RoundHP = anotherDetail.RoundHP;
        RoundATK = anotherDetail.RoundATK;
        roundCounter = anotherDetail.roundCounter;
        chanceCounter = anotherDetail.chanceCounter;
        skillSubtype = anotherDetail.skillSubtype;
        priority = anotherDetail.priority;
        replaceRule = anotherDetail.replaceRule;
        return this;
    }
}
