using System.Globalization;

namespace LocalServer.MiniGames.Snow;

/// <summary>One round being fought, and the record of it that the client plays back.</summary>
internal sealed class SnowRound(Player player, SnowFight fight)
{
    /// <summary>Hit points that a find in the snow brings with it.</summary>
    private const int Warmth = 5;

    private readonly List<JsonObject> throws = [];
    private readonly List<JsonObject> finds = [];

    public List<SnowThing> Fallen { get; } = [];

    public void Throw(SnowWeapon.Kind weapon, int column)
    {
        int power = SnowWeapon.PowerOf(weapon);
        switch (weapon)
        {
            case SnowWeapon.Kind.Shield:
                fight.Shield += power;
                throws.Add(new JsonObject { ["shield"] = power });
                break;
            case SnowWeapon.Kind.Health:
                throws.Add(new JsonObject { ["HP"] = fight.Heal(power) });
                break;
            default:
                Strike(fight.Board.Reach(weapon, column), power);
                break;
        }
    }

    public void Plough()
    {
        int[] cells = [.. fight.Board.Things.Keys.Reverse()];
        fight.Board.Flatten();
        Strike(cells, fight.Board.Things.Values.Max(thing => thing.Health));
    }

    /// <summary>Lets the monsters have their turn, and writes all that has happened into the reply.</summary>
    public void Finish(JsonObject reply)
    {
        reply["rounds"] = Wire.List(throws);
        if (fight.Board.Things.Count == 0)
        {
            reply["finished"] = 1;
            player.Did(Deed.SnowballFightWon);
        }
        else
        {
            reply["settle"] = MoveMonsters();
        }

        // The client shows the finds last, when it has counted the blows.
        foreach (var find in finds)
            find["HP"] = fight.Heal(Warmth);
    }

    private void Strike(int[] cells, int damage)
    {
        var changed = new JsonObject();
        foreach (int cell in cells)
        {
            var fallen = fight.Board.Hit(cell, damage);
            var record = fight.Board.Describe(cell);
            if (fallen != null && Reward(fallen) is { Length: > 0 } won)
            {
                record["reward"] = RewardRecord.Entries(player.World, won);
                if (!fallen.IsMonster)
                    finds.Add(record);
            }

            changed[cell.ToString(CultureInfo.InvariantCulture)] = record;
        }

        var blow = new JsonObject { ["damage"] = damage };
        if (cells.Length > 0)
            blow["effect"] = changed;
        throws.Add(blow);
    }

    /// <summary>The last thing to fall has the board's prize with it.</summary>
    private Goods[] Reward(SnowThing fallen)
    {
        Fallen.Add(fallen);
        var prize = fight.Board.Things.Count == 0 ? Goods.List(fight.Rules["prize"]) : [];
        player.Give(prize);
        return [.. prize, .. player.GiveLoot(fallen.IsMonster ? "snow.monster" : "snow.heap")];
    }

    private JsonObject MoveMonsters()
    {
        var (changed, attacking) = fight.Board.Advance();
        var turn = new JsonObject();
        if (changed.Length > 0)
            turn["effect"] = Wire.Map(changed, cell => cell, fight.Board.Describe);
        if (attacking.Length == 0)
            return turn;

        var (health, shield) = fight.Suffer(attacking.Sum(cell => fight.Board.Things[cell].Attack));
        turn["settle"] = new JsonArray(new JsonObject { ["source"] = Wire.List(attacking), ["HP"] = -health, ["shield"] = -shield });
        return turn;
    }
}
