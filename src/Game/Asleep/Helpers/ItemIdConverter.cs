namespace Game.Asleep.Helpers;

/// <summary>Packs a thing's type and id into one number.</summary>
public static class ItemIdConverter
{
    public const int TYPE_MASK = 100_000_000;

    public static int CombineTypeAndId(int type, int id) => type * TYPE_MASK + id;

    /// <summary>Returns the type.</summary>
    public static int SeparateId(int combinedId, out int id) => Math.DivRem(combinedId, TYPE_MASK, out id);
}
