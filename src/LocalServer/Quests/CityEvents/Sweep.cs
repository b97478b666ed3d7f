namespace LocalServer.Quests.CityEvents;

/// <summary>The player's sweep of the city event. Its haul is drawn at the start, and gathered evenly over its time.</summary>
public sealed class Sweep
{
    /// <summary>With the client's numbers.</summary>
    public enum Stage { Ready = 0, Sweeping = 1, Completed = 2 }

    public Stage State { get; set; }

    public string EventId { get; set; } = "";

    public int Plan { get; set; }

    public long Start { get; set; }

    public long End { get; set; }

    /// <summary>Of a completed sweep, what it has gathered.</summary>
    public SweepHaul Haul { get; set; } = SweepHaul.Nothing;

    /// <summary>What the client has been told of.</summary>
    public SweepHaul Told { get; set; } = SweepHaul.Nothing;

    public int SecondsLeft(long now) => State == Stage.Sweeping ? (int)Math.Clamp(End - now, 0, End - Start) : 0;

    public SweepHaul GatheredAt(long now) =>
        State == Stage.Sweeping && Start < End ? Haul.Share(Math.Clamp(now, Start, End) - Start, End - Start) : Haul;

    /// <summary>Books the score, and gives back the share of the price for which no time has passed. The cards wait to be collected.</summary>
    public void Complete(Player player)
    {
        if (SecondsLeft(player.Now) is > 0 and int left)
            player.Give(Goods.Sum(SweepPlan.Of(Plan).Price.Select(item => item with { Count = (int)(item.Count * left / (End - Start)) })));
        (Haul, State) = (GatheredAt(player.Now), Stage.Completed);
        CityEvent.Running(player)?.Earn(Haul.Score, isWatched: false);
    }
}
