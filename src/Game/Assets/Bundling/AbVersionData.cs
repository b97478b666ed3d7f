using System.Globalization;

namespace Game.Assets.Bundling;

/// <summary>What the content server lists about a bundle. Without a listed hash a bundle is fetched anew each time.</summary>
public readonly record struct AbVersionData(UInt128 Hash, int Size)
{
    /// <summary>The hash as 32 hexadecimal digits.</summary>
    public string HashText => Hash.ToString("x32", CultureInfo.InvariantCulture);
}
