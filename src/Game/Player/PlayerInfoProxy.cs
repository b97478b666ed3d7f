namespace Game.Player;

/// <summary>The player's own record, renewed by replies.</summary>
[StartupModel(17)]
public partial class PlayerInfoProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerInfoProxy";

    /// <summary>The current record; null until the first reply with one.</summary>
    public PlayerInfo? data { get => Data as PlayerInfo; set => Data = value; }

    public static PlayerInfo? GetPlayerInfo() => ProxyManager.GetProxy<PlayerInfoProxy>(NAME)?.data;

    /// <summary>The VIP level while VIP time runs, else 0.</summary>
    public int GetVipLevel() =>
        ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) && data is { VIPLeftSecs: > 0 } ? data.VIPLV : 0;
}
