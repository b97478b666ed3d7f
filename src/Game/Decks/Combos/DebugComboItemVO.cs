namespace Game.Decks.Combos;

/// <summary>A combo as the server finds it.</summary>
public sealed class DebugComboItemVO
{
    public int skill;
    public int[]? cards;
}
