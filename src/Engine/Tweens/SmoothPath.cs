using System.Numerics;

namespace Engine.Tweens;

/// <summary>A smooth curve through points, covered at an even speed.</summary>
internal sealed class SmoothPath
{
    private const int StepsPerPoint = 16;

    private readonly Vector3[] places;
    private readonly float[] distances;

    public SmoothPath(IReadOnlyList<Vector3> points)
    {
        places = new Vector3[(points.Count - 1) * StepsPerPoint + 1];
        distances = new float[places.Length];
        places[0] = points[0];
        for (int i = 1; i < places.Length; i++)
        {
            places[i] = Between(points, (i - 1) / StepsPerPoint, ((i - 1) % StepsPerPoint + 1) / (float)StepsPerPoint);
            distances[i] = distances[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    /// <summary>The place after a part of the whole length.</summary>
    public Vector3 At(float part)
    {
        float distance = part * distances[^1];
        int next = 0;
        while (next < places.Length && distances[next] <= distance)
            next++;
        if (next == 0 || next == places.Length)
            return places[Math.Max(next - 1, 0)];
        return Vector3.Lerp(places[next - 1], places[next], (distance - distances[next - 1]) / (distances[next] - distances[next - 1]));
    }

    // A cubic that leaves each point in the direction from the one before it to the one after it.
    private static Vector3 Between(IReadOnlyList<Vector3> points, int index, float t)
    {
        var from = points[index];
        var to = points[index + 1];
        var leaving = (to - (index > 0 ? points[index - 1] : 2 * from - to)) / 2;
        var arriving = ((index + 2 < points.Count ? points[index + 2] : 2 * to - from) - from) / 2;
        return from + t * (leaving + t * (3 * (to - from) - 2 * leaving - arriving + t * (2 * (from - to) + leaving + arriving)));
    }
}
