using LocalServer.World;

namespace LocalServer.Cards;

/// <summary>What a card is worth by its stars alone.</summary>
/// <param name="Forms">Forms that it can evolve through, the first included.</param>
/// <param name="Lesson">Experience that it gives to the card it is fed to.</param>
/// <param name="LockSeconds">Time until a new one can be given away.</param>
public sealed record StarWorth(
    int Stars, int Health, int Attack, int Cost, int Forms, int Lesson, int Price, int MergeCost, int EvolveCost, int LockSeconds)
{
    internal static IReadOnlyDictionary<int, StarWorth> Read() =>
        DataRow.Read(DataFiles.PathOf("Cards", "stars.table")).ToDictionary(
            row => row.Number("stars"),
            row => new StarWorth(
                row.Number("stars"), row.Number("health"), row.Number("attack"), row.Number("cost"), row.Number("forms"),
                row.Number("lesson"), row.Number("price"), row.Number("mergeCost"), row.Number("evolveCost"), row.Number("lockSeconds")));

    internal JsonObject ToRarity() => new()
    {
        ["Star"] = Stars, ["BaseExp"] = Lesson, ["BasePrice"] = Price, ["BaseMergeCost"] = MergeCost, ["BaseEvolveCost"] = EvolveCost,
    };
}
