namespace Game.App.Container;

// May the player touch the screen now? Not while anybody holds a lock, nor while the player waits for the server. Only
// FollowLocks answers, in the root camera's flag, which the back key obeys as well.
public partial class MainContainer
{
    /// <summary>Whether nobody holds a lock; a request that is under way blocks touch as well.</summary>
    public bool enableTouch => locks.AreOpen;

    /// <summary>Who keeps the player from touching the screen; empty while they may.</summary>
    public IEnumerable<string> TouchHolders => locks.Holders.Concat(waits.Holders);

    /// <summary>Locks touch for somebody who doesn't say who they are, or ends all locks, so that the player can answer.</summary>
    public static void DisableTouch(bool bDisable)
    {
        if (bDisable)
            instance?.locks.Take(instance);
        else
            instance?.locks.EndAll();
    }

    /// <summary>Takes or ends the lock of <paramref name="owner"/>. That of a view ends by itself when it is hidden or destroyed.</summary>
    public static void DisableTouch<T>(bool bDisable, T owner) where T : class
    {
        if (bDisable)
            instance?.locks.Take(owner);
        else
            instance?.locks.End(owner);
    }

    /// <summary>
    /// The opposite of <paramref name="bDisable"/> at once, and <paramref name="bDisable"/> itself after some seconds:
    /// with false the screen is blocked now and free later.
    /// </summary>
    public static void DisableTouch(bool bDisable, float delay)
    {
        if (instance is not { } container)
            return;
        if (bDisable)
        {
            container.locks.EndAll();
            container.CallLater(static () => DisableTouch(true), delay);
            return;
        }

        var pause = new Pause();
        container.locks.Take(pause);
        container.CallLater(() => container.locks.End(pause), delay);
    }

    public static void DisableTouchForAWhile(float delay = 0.5f) => DisableTouch(false, delay);

    /// <summary>The game hears of each change as "touch_disabled".</summary>
    private void TellOfLocks()
    {
        FollowLocks();
        Tell(AC_TOUCH_ENABLED, enableTouch);
    }

    private void FollowLocks()
    {
        if (connectingObj.IsAlive())
            connectingObj.Active = waits.BlockTouch;
        Pointer.AwaitsAnswer = waits.BlockTouch;
        if (rootCamera.IsAlive())
            rootCamera.TakesTouches = locks.AreOpen && !waits.BlockTouch;
    }

    /// <summary>A lock that ends after some time. Each is one of its own.</summary>
    private sealed class Pause;
}
