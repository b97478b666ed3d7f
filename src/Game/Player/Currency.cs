namespace Game.Player;

/// <summary>What prices are paid in, apart from items and cards.</summary>
/// <param name="Icon">The sprite beside a price.</param>
/// <param name="NameKey">Its text in the player's language.</param>
/// <param name="HeldBy">How much a player has.</param>
public sealed record Currency(string Icon, string NameKey, Func<PlayerInfo, int> HeldBy)
{
    public static readonly Currency Gold = new("common_icon_gold", "vitem.name_3.sub_4", player => player.gold);
    public static readonly Currency FriendPoints = new("common_icon_fp", "vitem.name_3.sub_5", player => player.friendPoint);

    /// <summary>Those of the realm count, too.</summary>
    public static readonly Currency Gems =
        new("common_icon_gems", "vitem.name_3.sub_6", player => (int)Math.Min((long)player.gems + player.worldgems, int.MaxValue));

    private static readonly Currency GlobalGems = Gems with { HeldBy = player => player.gems };
    private static readonly Currency RealmGems = new("common_icon_worldgems", "vitem.name_3.sub_10", player => player.worldgems);
    private static readonly Currency Feats = new("common_icon_feat", "vitem.name_3.sub_22", player => player.feat);

    public string Name => DataStr.getString(NameKey);

    /// <param name="name">As prices write it, in letters of any size.</param>
    public static Currency? Named(string? name) => name?.ToLowerInvariant() switch
    {
        StringCommon.GOLD => Gold,
        StringCommon.GEMS => Gems,
        StringCommon.GLOBAL_GEMS => GlobalGems,
        StringCommon.WORLD_GEMS => RealmGems,
        StringCommon.FP or StringCommon.FP_2 => FriendPoints,
        StringCommon.FEAT => Feats,
        _ => null,
    };
}
