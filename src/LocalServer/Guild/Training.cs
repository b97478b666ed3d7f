namespace LocalServer.Guild;

/// <summary>Inhabitants who are in a guild with a real player train with them, and so keep pace.</summary>
public static class Training
{
    /// <summary>Shares of the player's strength: whoever has less than the first is behind, and catches up to between the others.</summary>
    private const double Behind = 0.6, Least = 0.65, Most = 1;

    /// <summary>The weakest comrade catches up. Where several players share a guild, the strongest of them sets the pace.</summary>
    [Habit("guild.train", timesADay: 12)]
    public static void Train(Player player)
    {
        var turn = player.Turn;
        if (Guilds.Of(player) is not { } guild)
            return;
        int strength = Face.Of(player).Strength;
        var weakest = guild.Members.Select(member => Faces.Find(turn, member.Uid)).OfType<Face>()
            .Where(face => face.IsInhabitant).MinBy(face => face.Strength);
        if (weakest == null || weakest.Strength >= Behind * strength)
            return;
        double share = Least + (Most - Least) * turn.Server.Luck("guild.train", weakest.Uid, turn.Now).NextDouble();
        Inhabitants.Grow(turn.Other(weakest.Uid), (int)(share * strength));
    }
}
