using System.Collections;

namespace Game.Ui.Motion;

public static class UIAnimationHelper
{
    /// <summary>Shows a frame each step, also when the screen that asked for it has closed.</summary>
    public static void PlayAnimation(Sprite sprite, AnimationStatus status)
    {
        ArgumentNullException.ThrowIfNull(sprite);
        ArgumentNullException.ThrowIfNull(status);
        if (status.TotalFrame == 0 || status.SpriteNameGetter is not { } nameOf)
            throw new ArgumentException("An animation needs frames and their names", nameof(status));
        MainContainer.instance?.StartRoutine(Play(sprite, status, nameOf));
    }

    private static IEnumerator Play(Sprite sprite, AnimationStatus status, Func<int, string> nameOf)
    {
        for (int frame = 0; frame <= status.TotalFrame; frame++)
        {
            sprite.SpriteName = nameOf(frame);
            yield return null;
        }

        status.AnimationFinishedHandler?.Invoke();
    }
}
