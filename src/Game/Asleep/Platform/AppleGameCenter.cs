namespace Game.Asleep.Platform;

/// <summary>The game service of the other kind of phone. The game isn't registered there, so it offers nothing.</summary>
public sealed class AppleGameCenter : GameCenterBase
{
    private static AppleGameCenter? instance;

    public static AppleGameCenter Instance => instance.OrNone() ?? (instance = ZBaseMgr.createInstance<AppleGameCenter>(nameof(AppleGameCenter)));
}
