namespace Game.Decks.Editor;

/// <summary>Whose party the deck screens edit.</summary>
public enum DeckEditMode
{
    Normal = 0,
    WheelWar = 1,
    GvG = 2,
    DuelChallenge = 3,
    DuelFight = 4,
    Arena3v3 = 5,
    RandomArena = 6,
    SimpleBase = 7,
    GradeArena = 8,
    MagicForest = 9,
}
