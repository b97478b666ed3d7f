using LocalServer.Battle;

namespace LocalServer.Quests.Dragons;

/// <summary>How the player stands with each dragon.</summary>
public sealed class DragonNest
{
    /// <summary>By the dragon's kind.</summary>
    public Dictionary<int, Lair> Lairs { get; set; } = [];

    public Lair Of(Dragon dragon) => Lairs[dragon.Kind] = Lairs.GetValueOrDefault(dragon.Kind) ?? new Lair();

    /// <summary>No dragon can be challenged before tomorrow.</summary>
    public bool IsDone(Player player) =>
        Dragon.All.All(dragon => Lairs.GetValueOrDefault(dragon.Kind) is { Party: null } && DailyTries.Used(player, dragon.Mode) >= Dragon.RunsADay);

    [TakesOver("DragonNest.Lairs.Runs")]
    public static void TakeOver(EarlierDay day)
    {
        var lairs = day.Section<DragonNest>()?["Lairs"];
        foreach (var dragon in Dragon.All)
            day.Count(dragon.Mode, lairs?[$"{dragon.Kind}"]?["Runs"]);
    }

    public sealed class Lair
    {
        /// <summary>The record that the versus screen shows. It is never wounded: each battle has a copy of its own.</summary>
        public int BossId { get; set; }

        /// <summary>The most victories of a run.</summary>
        public int Best { get; set; }

        /// <summary>Who set out on the present run; null between runs.</summary>
        public Side? Party { get; set; }

        public int Victories { get; set; }
    }
}
