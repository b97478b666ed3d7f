using System.Text.Json.Serialization;
using LocalServer.World;

namespace LocalServer.MiniGames.Snow;

/// <summary>A player's snowball fight of one edition.</summary>
public sealed class SnowFight() : ExpiringSection(Line)
{
    public const string Line = "snowball";

    /// <summary>A snowball that needs no cards.</summary>
    public const int ReadyMade = 10192;

    /// <summary>Clears a whole board.</summary>
    public const int Plough = 10193;

    public const int MostHealth = 100;

    /// <summary>Everybody is well again at these times of the day.</summary>
    private const int Rest = 3 * Calendar.Hour;

    private static readonly Lazy<DataRow[]> Levels = new(() => [.. DataRow.Read(DataFiles.PathOf("MiniGames", "snow.table"))]);

    /// <summary>From 1; one more than there are boards once all are cleared.</summary>
    public int Level { get; set; }

    public SnowBoard Board { get; set; } = new();
    public SnowArsenal Arsenal { get; set; } = new();
    public int Health { get; set; }
    public int Shield { get; set; }

    /// <summary>The rest that the player had last.</summary>
    public long LastRest { get; set; }

    [JsonIgnore]
    public bool IsOver => Level > Levels.Value.Length;

    /// <summary>The board that the player is on, or the last one.</summary>
    [JsonIgnore]
    public int BoardNumber => Math.Min(Level, Levels.Value.Length);

    [JsonIgnore]
    public DataRow Rules => Levels.Value[Level - 1];

    public static int UntilRest(long now) => (int)(Rest - now % Rest);

    /// <summary>The player's fight of the running edition, or a refusal.</summary>
    public static SnowFight Of(Player player)
    {
        player.Require(Feature.MiniGames);
        Refusal.Unless(Calendar.At(Line, player.Now).IsRunning, SnowError.Over);
        var fight = player.Section<SnowFight>();
        if (fight.Level > 0)
            return fight;

        fight.GoOn(player);
        fight.Arsenal.Refill(player);
        return fight;
    }

    [TakesOver("SnowFight.LastFreeDay")]
    public static void TakeOver(EarlierDay day) => day.CountGift<SnowFight>(Line, "LastFreeDay");

    /// <summary>Lays the next board, which is the same for everybody. The shield stays behind.</summary>
    public void GoOn(Player player)
    {
        (Level, Shield) = (Level + 1, 0);
        Board = IsOver ? new SnowBoard() : SnowBoard.Lay(Rules, player.Server.Luck("snow.board", Calendar.At(Line, player.Now).Edition, Level));
    }

    /// <summary>Gives back the hit points if there has been a rest since.</summary>
    public bool TakeRest(Player player)
    {
        if (LastRest == player.Now / Rest)
            return false;
        (LastRest, Health) = (player.Now / Rest, MostHealth);
        return true;
    }

    /// <summary>Gives what there was room for.</summary>
    public int Heal(int health)
    {
        int gained = Math.Min(health, MostHealth - Health);
        Health += gained;
        return gained;
    }

    /// <summary>A blow: the shield takes what it can. Gives what both have lost.</summary>
    public (int Health, int Shield) Suffer(int damage)
    {
        int shield = Math.Min(Shield, damage);
        int health = Math.Min(Health, damage - shield);
        (Shield, Health) = (Shield - shield, Health - health);
        return (health, shield);
    }
}
