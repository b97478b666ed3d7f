namespace Game.Battle.Versus;

/// <summary>A party as the versus screen shows it.</summary>
public sealed class VersusSideVO
{
    /// <summary>The deck id of the party that the player uses now; saved ones count from 0.</summary>
    public const int CurrentParty = -1;

    /// <summary>The player who found this opponent.</summary>
    public int finder;

    /// <summary>Names a party of the computer.</summary>
    public int battleId;

    public string? uid;
    public int rivalServerId;

    /// <summary>The leader.</summary>
    public DeckItemVO? hero;

    /// <summary>A list for each squad.</summary>
    public List<List<ComboItemVO>?>? selfCombos;

    public int deckId = CurrentParty;
    public string? name = "";

    /// <summary>The mana that a battle with this party costs.</summary>
    public int totalCost;

    /// <summary>What all squads bring into the battle, with buffs and combos; likewise the health.</summary>
    public int totalATK;

    public int totalHP;

    /// <summary>Drops the skills of single cards from the combos.</summary>
    public void FixData()
    {
        foreach (var combos in selfCombos ?? [])
            combos?.RemoveAll(static combo => combo.cards is null or { Count: 1 });
    }
}
