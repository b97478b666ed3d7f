namespace LocalServer.Players;

/// <summary>Stamina for quests and mana for battles, each with its twin for the nightmare quests.</summary>
public sealed class Vigour
{
    public const int SecondsPerStamina = 180;
    public const int SecondsPerMana = 60;

    public RegrowingPoints Stamina { get; set; } = RegrowingPoints.Full(PlayerLevel.At(1).MaxStamina);

    public RegrowingPoints Mana { get; set; } = RegrowingPoints.Full(PlayerLevel.At(1).MaxMana);

    public RegrowingPoints NightmareStamina { get; set; } = RegrowingPoints.Full(100);

    /// <summary>The same parties fight in both modes, so it holds no less than the other.</summary>
    public RegrowingPoints NightmareMana
    {
        get
        {
            field.Limit = Math.Max(field.Limit, Mana.Limit);
            return field;
        }
        set;
    } = RegrowingPoints.Full(200);

    public void Refill(Player player)
    {
        foreach (var (points, pace) in new[] { (Stamina, SecondsPerStamina), (Mana, SecondsPerMana) })
            points.Change(player.Now, pace, Math.Max(0, points.Limit - points.At(player.Now, pace)));
    }

    /// <summary>Takes nightmare stamina or nightmare mana, which are no goods, or refuses.</summary>
    public void SpendInNightmare(Player player, PlayerValue value, int count)
    {
        var (points, pace) = InNightmare(value);
        Refusal.Unless(points.At(player.Now, pace) >= count, ErrorCode.NotEnoughPoints);
        points.Change(player.Now, pace, -count);
        player.Did(value == PlayerValue.Stamina ? Deed.StaminaSpent : Deed.ManaSpent, count);
    }

    public void RestInNightmare(Player player, PlayerValue value, int count)
    {
        var (points, pace) = InNightmare(value);
        points.Change(player.Now, pace, count);
    }

    internal int Count(Player player, PlayerValue value) => value == PlayerValue.Stamina
        ? Stamina.At(player.Now, SecondsPerStamina)
        : Mana.At(player.Now, SecondsPerMana);

    internal void Add(Player player, PlayerValue value, int count)
    {
        if (value == PlayerValue.MaxStamina)
            Stamina.Limit += count;
        else if (value == PlayerValue.MaxMana)
            Mana.Limit += count;
        else
            Change(player, value, count);
    }

    internal void Take(Player player, PlayerValue value, int count) => Change(player, value, -count);

    private (RegrowingPoints Points, int Pace) InNightmare(PlayerValue value) =>
        value == PlayerValue.Stamina ? (NightmareStamina, SecondsPerStamina) : (NightmareMana, SecondsPerMana);

    private void Change(Player player, PlayerValue value, int by)
    {
        if (value == PlayerValue.Stamina)
            Stamina.Change(player.Now, SecondsPerStamina, by);
        else
            Mana.Change(player.Now, SecondsPerMana, by);
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var vigour = player.Section<Vigour>();
        Write("AP", vigour.Stamina, SecondsPerStamina);
        Write("BP", vigour.Mana, SecondsPerMana);
        Write("NAP", vigour.NightmareStamina, SecondsPerStamina);
        Write("NBP", vigour.NightmareMana, SecondsPerMana);

        void Write(string name, RegrowingPoints points, int pace)
        {
            info["cur" + name] = points.At(player.Now, pace);
            info["max" + name] = points.Limit;
            info["recover" + name] = points.SecondsToNext(player.Now, pace);
            info["recover" + name + "Speed"] = points.Pace(pace);
        }
    }
}
