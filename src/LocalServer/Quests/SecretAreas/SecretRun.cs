using System.Text.Json.Serialization;
using LocalServer.Decks;

namespace LocalServer.Quests.SecretAreas;

/// <summary>A walk along the path of the secret area. Guards and treasures are met in their order.</summary>
public sealed class SecretRun
{
    public const int Exit = 30;
    public const int AllowedLosses = 3;

    // The guards' strength rises along the path, in parts of the player's own.
    private const double FirstGuard = 0.55, LastGuard = 0.95, GiantFactor = 1.15;

    /// <summary>What is met, from the start to the exit.</summary>
    private static readonly Kind[] Pattern =
    [
        Kind.Guard, Kind.Treasure, Kind.Guard, Kind.Guard, Kind.Treasure, Kind.Giant,
        Kind.Treasure, Kind.Guard, Kind.Giant, Kind.Treasure,
    ];

    /// <summary>With the client's numbers.</summary>
    public enum Kind { Guard = 1, Giant = 2, Treasure = 3 }

    /// <summary>Those that are still in the way.</summary>
    public List<Obstacle> Ahead { get; set; } = [];

    public int Position { get; set; }

    /// <summary>The furthest cell reached.</summary>
    public int Arrived { get; set; }

    public int Losses { get; set; }

    /// <summary>Items that the player gets on leaving.</summary>
    public Goods[] Gathered { get; set; } = [];

    [JsonIgnore]
    public bool IsLost => Losses >= AllowedLosses;

    public static SecretRun Lay(Player player)
    {
        var run = new SecretRun();
        var guards = new List<Face>();
        int strength = Parties.Strongest(player).Strength, stretch = Exit / Pattern.Length;
        foreach (var (index, kind) in Pattern.Index())
        {
            int cell = (index + 1) * stretch - 1 - (index == 0 ? 0 : player.Random.Next(2));
            if (kind == Kind.Treasure)
            {
                var treasure = Loot.Roll(index == Pattern.Length - 1 ? "secret.heart" : "secret.treasure", player.Random);
                run.Ahead.Add(new Obstacle(cell, kind, treasure[0].Id, Rival: 0, treasure));
                continue;
            }

            double share = double.Lerp(FirstGuard, LastGuard, (double)index / Pattern.Length) * (kind == Kind.Giant ? GiantFactor : 1);
            var guard = Rivals.Near(
                player, (int)(strength * share), filter: face => !guards.Exists(other => other.Uid == face.Uid || face.IsDoubleOf(other)))[0];
            guards.Add(guard);
            int picture = Parties.Current(player.Turn.Other(guard.Uid)).Leader?.Data.ImageId ?? guard.Leader;
            run.Ahead.Add(
                new Obstacle(cell, kind, picture, guard.Uid, Loot.Roll(kind == Kind.Giant ? "secret.giant" : "secret.guard", player.Random)));
        }

        return run;
    }

    /// <summary>The next obstacle, or a refusal if it is of the other sort or the player is thrown out.</summary>
    public Obstacle Next(bool isTreasure)
    {
        Refusal.Unless(!IsLost, QuestError.ThrownOut);
        Refusal.Unless(Ahead.Count > 0 && (Ahead[0].Kind == Kind.Treasure) == isTreasure, ErrorCode.NotThere);
        Position = Ahead[0].Cell - 1;
        return Ahead[0];
    }

    /// <summary>Clears the next obstacle away and keeps what it holds.</summary>
    public void Pass()
    {
        Arrived = Ahead[0].Cell;
        Gathered = Goods.Sum([.. Gathered, .. Ahead[0].Holds]);
        Ahead.RemoveAt(0);
    }

    public void MoveTo(int cell)
    {
        Refusal.Unless(Ahead.Count == 0 || cell < Ahead[0].Cell, QuestError.WayBarred);
        (Position, Arrived) = (cell, Math.Max(Arrived, cell));
    }

    /// <param name="Picture">Of a card for a guard, of an item for a treasure.</param>
    /// <param name="Rival">A guard's uid.</param>
    public sealed record Obstacle(int Cell, Kind Kind, int Picture, int Rival, Goods[] Holds);
}
