using System.Collections;

namespace Game.MiniGames;

/// <summary>Turns something over, as a routine: it narrows to its edge and widens again.</summary>
public static class CardTurn
{
    /// <param name="seconds">The time of each half.</param>
    /// <param name="atEdge">Changes the face while nothing of it is seen.</param>
    public static IEnumerator Play(ViewObject thing, float seconds, Action atEdge)
    {
        for (float time = 0; time < seconds; time += Clock.FrameTime)
        {
            thing.LocalScale = new Vector3(1 - time / seconds, 1, 1);
            yield return null;
        }

        atEdge();
        for (float time = Clock.FrameTime; time < seconds; time += Clock.FrameTime)
        {
            thing.LocalScale = new Vector3(time / seconds, 1, 1);
            yield return null;
        }

        thing.LocalScale = Vector3.One;
    }
}
