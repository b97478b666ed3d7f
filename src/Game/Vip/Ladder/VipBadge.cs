namespace Game.Vip.Ladder;

/// <summary>The badge of a player's VIP level.</summary>
public static class VipBadge
{
    /// <summary>Level 0 has no time that could expire.</summary>
    public static string SpriteOf(int level, bool isExpired = false) =>
        FormattableString.Invariant($"vip_lv_{(level <= 10 ? "0" : "")}{level}{(isExpired && level > 0 ? "_grey" : "")}");
}
