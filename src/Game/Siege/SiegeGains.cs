namespace Game.Siege;

/// <summary>What is found on a march or falls from a lord, as flying drops.</summary>
internal static class SiegeGains
{
    private const int Wood = 19, Stone = 20;

    public static IEnumerable<Gain> OfMarch(IEnumerable<RewardBaseVO>? drop) => Of(drop, SoundOfMarch);

    public static IEnumerable<Gain> OfLord(IEnumerable<RewardBaseVO>? drop) => Of(drop, SoundOfLord);

    /// <summary>Stamina first, then mana and friend points, then all else. Of each kind only the last is shown.</summary>
    private static IEnumerable<Gain> Of(IEnumerable<RewardBaseVO>? drop, Func<RewardBaseVO, string?> soundOf) => (drop ?? [])
        .GroupBy(reward => reward.IsVAp ? 0 : reward.IsVBp ? 1 : reward.IsFriendPoint ? 2 : 3)
        .OrderBy(kind => kind.Key)
        .Select(kind => Of(kind.Last()) with { AppearSound = soundOf(kind.Last()) });

    private static Gain Of(RewardBaseVO reward) => reward switch
    {
        { IsVAp: true } => Gain.Stamina(reward.count),
        { IsVBp: true } => Gain.Mana(reward.count),
        { IsFriendPoint: true } => Gain.FriendPoints(reward.count),
        { IsItem: true } => Gain.OfItem(reward.subtype, reward.count),
        _ => new Gain(Gain.Plus(reward.count))
        {
            Sprite = reward.subtype switch { Wood => "icon_wood", Stone => "icon_stone", _ => "icon_coin" },
            Spins = true,
        },
    };

    private static string SoundOfMarch(RewardBaseVO reward) => reward switch
    {
        { IsVAp: true } => SoundName.ON_SIEGE_MARCH_STAMINA,
        { IsVBp: true } => SoundName.ON_SIEGE_MARCH_MANA,
        { IsFriendPoint: true } => SoundName.ON_SIEGE_MARCH_CHARMS,
        _ => reward.subtype switch
        {
            1 => SoundName.ON_SIEGE_MARCH_MANA,
            2 => SoundName.ON_SIEGE_MARCH_STAMINA,
            3 => SoundName.ON_SIEGE_MARCH_TICKET,
            4 => SoundName.ON_SIEGE_MARCH_CHARMS,
            8 or Stone => SoundName.ON_SIEGE_MARCH_STONE,
            Wood => SoundName.ON_SIEGE_MARCH_WOOD,
            _ => SoundName.ON_SIEGE_MARCH_SCROLL,
        },
    };

    private static string? SoundOfLord(RewardBaseVO reward) => reward switch
    {
        { IsVAp: true } => SoundName.ON_QUEST_APPEAR_STAMINA,
        { IsVBp: true } => SoundName.ON_QUEST_APPEAR_MANA,
        { IsFriendPoint: true } => SoundName.ON_QUEST_APPEAR_CHARMS,
        _ => reward.subtype switch
        {
            1 => SoundName.ON_QUEST_COLLECT_MANA,
            2 => SoundName.ON_QUEST_COLLECT_STAMINA,
            4 => SoundName.ON_QUEST_COLLECT_CHARMS,
            8 => SoundName.ON_QUEST_COLLECT_GOLD,
            15 or 16 => SoundName.ON_QUEST_APPEAR_SCROLL,
            _ => null,
        },
    };
}
