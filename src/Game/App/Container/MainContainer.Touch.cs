namespace Game.App.Container;

// The touch lock: while the root camera takes no touches, the back key is dead too.
public partial class MainContainer
{
    /// <summary>Whether touch is allowed, as far as the lock is concerned; a request that is under way blocks it as well.</summary>
    private bool enableTouch = true;

    /// <summary>What a pending delayed step will apply.</summary>
    private bool delayEnable;

    public bool EnableTouch => enableTouch;

    public static void DisableTouch(bool bDisable) => instance?.LockTouch(bDisable);

    /// <summary>
    /// The opposite of <paramref name="bDisable"/> at once, and <paramref name="bDisable"/> itself after some seconds:
    /// with false the screen is blocked now and free later.
    /// </summary>
    public static void DisableTouch(bool bDisable, float delay)
    {
        if (instance is not { } container)
            return;
        container.LockTouch(!bDisable);
        container.delayEnable = !bDisable;
        container.CallLater(container.enableTouchWithDealy, delay);
    }

    public static void DisableTouchForAWhile(float delay = 0.5f)
    {
        DisableTouch(true);
        DisableTouch(false, delay);
    }

    /// <summary>The same as the static one, but tells the game with "touch_disabled".</summary>
    public void disableTouch(bool disable)
    {
        LockTouch(disable);
        Tell(AC_TOUCH_ENABLED, enableTouch);
    }

    private void enableTouchWithDealy() => disableTouch(!delayEnable);

    private void LockTouch(bool locked)
    {
        enableTouch = !locked;
        if (rootCamera.IsAlive())
            rootCamera.TakesTouches = enableTouch;
    }
}
