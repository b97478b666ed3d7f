using System.Collections;

namespace Game.Ui.Motion;

/// <summary>Closes the screen with the clip "loadingAnim" beside it, and opens it again with the same clip backward.</summary>
public sealed class Transition : Component
{
    private const string Clip = "loadingAnim";

    public void FocusIn()
    {
        if (Get<ClipPlayer>() is { } player)
            StartRoutine(PlayInNextFrame(player));
    }

    public void FocusOut()
    {
        if (Get<ClipPlayer>() is not { } player)
            return;
        StopRoutines();
        player.PlayBackward(Clip);
        // Holds the closed screen for as long as it takes to open.
        player.Time = player.Length * 2;
    }

    private static IEnumerator PlayInNextFrame(ClipPlayer player)
    {
        player.Play(speed: 0);
        yield return null;
        player.Play();
    }
}
