namespace LocalServer.Rankings;

/// <summary>Players or guilds in their order, the best first.</summary>
public sealed class Ranking
{
    /// <summary>The most rows that a client lists.</summary>
    public const int Listed = 120;

    internal Ranking(IReadOnlyList<Place> places) => Places = places;

    public IReadOnlyList<Place> Places { get; }

    /// <summary>Ranks these by their scores; of equal ones that with more merit leads, or else the earlier in the sequence.</summary>
    public static Ranking Of(IEnumerable<Place> unranked) =>
        new([.. unranked.OrderByDescending(place => (place.Score, place.Merit)).Select((place, index) => place with { Rank = index + 1 })]);

    /// <summary>Everybody in the realm by something that is true of them now, such as their level.</summary>
    public static Ranking Of(Turn turn, Func<Face, int> score) => Of(Faces.All(turn).Select(face => new Place(face.Uid, face.Name, score(face))));

    public IEnumerable<Place> Top(int count = Listed) => Places.Take(count);

    /// <summary>Null for those who have no score.</summary>
    public Place? PlaceOf(int id) => Places.FirstOrDefault(place => place.Id == id);
}
