namespace Game.Battle.Playback;

/// <summary>The speed at which all battles are played. It stays until the player changes it again.</summary>
public sealed class FightingContext
{
    public const int Fastest = 4;

    private const int Normal = 1;
    private const int FastestByButton = 3;

    private static FightingContext? instance;

    private int m_pvpSpeed = Normal;

    public event Action<int>? OnSpeedChanged;

    public static FightingContext Instance => instance ??= new FightingContext();

    public int PvpSpeed
    {
        get => m_pvpSpeed;
        set
        {
            m_pvpSpeed = Math.Clamp(value, Normal, Fastest);
            OnSpeedChanged?.Invoke(m_pvpSpeed);
        }
    }

    public bool IsNormalSpeed => m_pvpSpeed == Normal;

    /// <summary>1, 2, 3 and 1 again.</summary>
    public static void AddSpeed() => Instance.PvpSpeed = Instance.PvpSpeed < FastestByButton ? Instance.PvpSpeed + 1 : Normal;

    public static void ResetSpeed() => Instance.PvpSpeed = Normal;
}
