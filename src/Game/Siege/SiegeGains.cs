namespace Game.Siege;

/// <summary>What is found on a march or falls from a lord, as flying drops.</summary>
internal static class SiegeGains
{
    private const int Wood = 19, Stone = 20;

    /// <summary>Stamina first, then mana and friend points, then all else. Of each kind only the last is shown.</summary>
    public static IEnumerable<Gain> Of(IEnumerable<RewardBaseVO>? drop) => (drop ?? [])
        .GroupBy(reward => reward.IsVAp ? 0 : reward.IsVBp ? 1 : reward.IsFriendPoint ? 2 : 3)
        .OrderBy(kind => kind.Key)
        .Select(kind => Of(kind.Last()));

    private static Gain Of(RewardBaseVO reward) => reward switch
    {
        { IsVAp: true } => Gain.Stamina(reward.count) with { AppearSound = SoundName.ON_SIEGE_MARCH_STAMINA },
        { IsVBp: true } => Gain.Mana(reward.count) with { AppearSound = SoundName.ON_SIEGE_MARCH_MANA },
        { IsFriendPoint: true } => Gain.FriendPoints(reward.count) with { AppearSound = SoundName.ON_SIEGE_MARCH_CHARMS },
        { IsItem: true } => Gain.OfItem(reward.subtype, reward.count) with { AppearSound = SoundOf(reward.subtype) },
        _ => new Gain(Gain.Plus(reward.count))
        {
            Sprite = reward.subtype switch { Wood => "icon_wood", Stone => "icon_stone", _ => "icon_coin" },
            Spins = true,
            AppearSound = SoundOf(reward.subtype),
        },
    };

    private static string SoundOf(int subtype) => subtype switch
    {
        1 => SoundName.ON_SIEGE_MARCH_MANA,
        2 => SoundName.ON_SIEGE_MARCH_STAMINA,
        3 => SoundName.ON_SIEGE_MARCH_TICKET,
        4 => SoundName.ON_SIEGE_MARCH_CHARMS,
        8 or Stone => SoundName.ON_SIEGE_MARCH_STONE,
        Wood => SoundName.ON_SIEGE_MARCH_WOOD,
        _ => SoundName.ON_SIEGE_MARCH_SCROLL,
    };
}
