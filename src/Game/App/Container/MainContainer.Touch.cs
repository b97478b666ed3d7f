namespace Game.App.Container;

// The touch lock: while the root camera takes no touches, the back key is dead too.
public partial class MainContainer
{
    /// <summary>Whether touch is allowed, as far as the lock is concerned; a request that is under way blocks it as well.</summary>
    private bool enableTouch = true;

    /// <summary>What a pending delayed step will apply.</summary>
    private bool delayEnable;

    /// <summary>The view that the lock ends with.</summary>
    private Component? lockOwner;

    public bool EnableTouch => enableTouch;

    public static void DisableTouch(bool bDisable) => instance?.LockTouch(bDisable);

    /// <summary>Locks or frees touch; a lock ends by itself when <paramref name="owner"/> is hidden or destroyed.</summary>
    public static void DisableTouch(bool bDisable, Component owner) => instance?.LockTouch(bDisable, owner);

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

    private void EndOrphanedLock()
    {
        if (!HasLeft(lockOwner))
            return;
        LockTouch(false);
        // A request that is under way goes on blocking.
        if (connectingObj.Active)
            rootCamera.TakesTouches = false;
    }

    private static bool HasLeft(Component? owner) => owner != null && !(owner.IsAlive() && owner.Object.Shown);

    private void LockTouch(bool locked, Component? owner = null)
    {
        lockOwner = locked ? owner : null;
        enableTouch = !locked;
        if (rootCamera.IsAlive())
            rootCamera.TakesTouches = enableTouch;
    }
}
