namespace LocalServer.Inventory.Equipment;

/// <summary>The sacrifices of one class.</summary>
/// <param name="Refund">Common material that putting the torches out returns.</param>
public readonly record struct Torches(int Lit, int Suppress, int Resist, int Refund)
{
    public const int Most = 9;

    /// <summary>The share of the pieces' suppress and resist that a sacrifice keeps.</summary>
    public const float Scale = 0.25f;

    public static int Kept(int sum) => (int)MathF.Round(Scale * sum, MidpointRounding.AwayFromZero);
}
