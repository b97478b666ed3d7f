namespace Game.Battle.Effects;

/// <summary>The flash of whoever is struck.</summary>
public static class LightUp
{
    // The clips of attack and defence hold still for the same time.
    private const float Stop = 0.08f;

    public static void Briefly(Picture? struck)
    {
        if (struck == null)
            return;

        struck.IsLitUp = true;
        struck.CallLater(() => struck.IsLitUp = false, Stop);
    }
}
