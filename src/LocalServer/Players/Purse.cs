namespace LocalServer.Players;

/// <summary>The player's money and other plain values.</summary>
public sealed class Purse : IGoodsKeeper
{
    public Dictionary<PlayerValue, int> Amounts { get; set; } = new()
    {
        [PlayerValue.Gold] = 10_000,
        [PlayerValue.Gems] = 300,
        [PlayerValue.FriendPoints] = 200,
    };

    public int this[PlayerValue value] => Amounts.GetValueOrDefault(value);

    public int Count(Player player, int id) => (PlayerValue)id switch
    {
        PlayerValue.Gems => Sum(this[PlayerValue.Gems], this[PlayerValue.RealmGems]),
        PlayerValue.Stamina or PlayerValue.Mana => player.Section<Vigour>().Count(player, (PlayerValue)id),
        PlayerValue.Experience or PlayerValue.Level or PlayerValue.MaxStamina or PlayerValue.MaxMana => 0,
        var value => this[value],
    };

    public void Add(Player player, Goods goods)
    {
        switch ((PlayerValue)goods.Id)
        {
            case PlayerValue.Stamina or PlayerValue.Mana or PlayerValue.MaxStamina or PlayerValue.MaxMana:
                player.Section<Vigour>().Add(player, (PlayerValue)goods.Id, goods.Count);
                break;
            case PlayerValue.Experience:
                player.Section<Progress>().Gain(player, goods.Count);
                break;
            case PlayerValue.Level:
                player.Section<Progress>().Rise(player, goods.Count);
                break;
            case var value:
                Amounts[value] = Sum(this[value], goods.Count);
                break;
        }
    }

    public void Take(Player player, Goods goods)
    {
        var value = (PlayerValue)goods.Id;
        if (value is PlayerValue.Stamina or PlayerValue.Mana)
        {
            player.Section<Vigour>().Take(player, value, goods.Count);
            return;
        }

        int rest = goods.Count;
        if (value == PlayerValue.Gems)
        {
            int realmGems = Math.Min(rest, this[PlayerValue.RealmGems]);
            Amounts[PlayerValue.RealmGems] = this[PlayerValue.RealmGems] - realmGems;
            rest -= realmGems;
        }

        Amounts[value] = this[value] - rest;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var purse = player.Section<Purse>();
        info["gold"] = purse[PlayerValue.Gold];
        info["gems"] = purse[PlayerValue.Gems];
        info["worldgems"] = purse[PlayerValue.RealmGems];
        info["friendPoint"] = purse[PlayerValue.FriendPoints];
        info["feat"] = purse[PlayerValue.Feats];
        info["wood"] = purse[PlayerValue.Wood];
        info["stone"] = purse[PlayerValue.Stone];
        info["pvp"] = purse[PlayerValue.CastlePoints];
    }

    /// <summary>Nobody becomes poor by winning too much.</summary>
    internal static int Sum(int a, int b) => (int)Math.Min((long)a + b, int.MaxValue);
}
