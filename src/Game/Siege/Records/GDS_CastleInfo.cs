using System.Globalization;

namespace Game.Siege.Records;

/// <summary>A castle or a gate of the map.</summary>
public sealed class GDS_CastleInfo
{
    public int id;

    /// <summary>0 for a gate, which is only passed through.</summary>
    public int type;

    public string? img;

    /// <summary>A text's key.</summary>
    public string? name;

    /// <summary>Picks its picture.</summary>
    public int territory;

    /// <summary>"x:y" in pixels of the map, y downwards.</summary>
    public string? position;

    /// <summary>Names the landscape of the road that leads to it.</summary>
    public string? sceneName;

    /// <summary>On the map, whose top left corner is the origin.</summary>
    public Vector2 Place() => position?.Split(':') is [var x, var y]
        ? new Vector2(int.Parse(x, CultureInfo.InvariantCulture), -int.Parse(y, CultureInfo.InvariantCulture))
        : Vector2.Zero;
}
