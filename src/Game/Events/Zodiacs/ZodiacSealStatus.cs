namespace Game.Events.Zodiacs;

public enum ZodiacSealStatus
{
    Seal = 0,

    /// <summary>Its cards are there; a won fight opens it.</summary>
    Unseal = 1,
    Done = 2,
}
