namespace Game.Decks.Combos;

/// <summary>
/// A skill: of a card, of a combo of cards in one squad, or a buff of the whole team. The "switch" fields hold the
/// condition, as the text that <see cref="whenTrigger"/> calls for.
/// </summary>
public sealed class SkillVO
{
    public int skillId;

    /// <summary>A further skill, -1 for none.</summary>
    public int next = -1;

    public string? skillType;

    /// <summary>"Squadcombo" for a combo, "Teambuff" for a team buff.</summary>
    public string? whenTrigger;

    /// <summary>Base ids of a combo's cards, joined by ",".</summary>
    public string? switchSpecial;

    /// <summary>How many cards a combo needs; 0 means all of them.</summary>
    public int needCardNumber;

    public string? switchClan;
    public string? switchStar;
    public string? switchCardLevel;
    public string? switchEvolveLevel;
    public string? switchHPNum;
    public string? switchATKNum;
    public string? switchFull;
    public string? switchFoil;
}
