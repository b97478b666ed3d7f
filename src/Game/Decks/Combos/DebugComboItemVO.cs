namespace Game.Decks.Combos;

/// <summary>A combo as the server finds it.</summary>
public class DebugComboItemVO
{
    public int skill;
    public int[]? cards;
}
