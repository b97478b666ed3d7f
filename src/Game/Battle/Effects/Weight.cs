namespace Game.Battle.Effects;

/// <summary>How much of a blow is to be felt: the size of its number, and whether the stage shakes.</summary>
public enum Weight
{
    Light,
    Solid,
    Heavy,
}

public static class Weights
{
    private const float Solid = 0.1f;
    private const float Heavy = 0.4f;

    /// <param name="share">The part of the whole health that the blow takes, or that a spell gives back.</param>
    /// <param name="kills">Nothing is left after it.</param>
    public static Weight Of(float share, bool kills) => MathF.Abs(share) switch
    {
        > Heavy => Weight.Heavy,
        _ when kills => Weight.Heavy,
        >= Solid => Weight.Solid,
        _ => Weight.Light,
    };
}
