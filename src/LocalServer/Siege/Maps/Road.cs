using System.Numerics;

namespace LocalServer.Siege.Maps;

/// <summary>A line of routes.table.</summary>
public sealed record Road(CastleSite From, CastleSite To, int Steps, int Bend)
{
    public bool Joins(int one, int other) => (From.Id, To.Id) == (one, other) || (From.Id, To.Id) == (other, one);

    /// <summary>The points that divide its curve into this many pieces, both ends included.</summary>
    public IEnumerable<Vector2> Points(int pieces)
    {
        Vector2 start = new(From.X, From.Y), end = new(To.X, To.Y);
        var aside = Vector2.Normalize(new Vector2(start.Y - end.Y, end.X - start.X)) * Bend;
        return Enumerable.Range(0, pieces + 1).Select(i => Vector2.Lerp(start, end, i / (float)pieces) + aside * MathF.Sin(MathF.PI * i / pieces));
    }
}
