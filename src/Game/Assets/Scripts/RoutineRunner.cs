using System.Collections;

namespace Game.Assets.Scripts;

/// <summary>Runs what scripts do bit by bit.</summary>
public sealed class RoutineRunner : BaseSceneSingleton<RoutineRunner>
{
    /// <summary>Calls a function now and in each frame for as long as it answers true.</summary>
    public static void Run(Func<bool> step) => Instance.StartRoutine(Repeat(step));

    private static IEnumerator Repeat(Func<bool> step)
    {
        while (step())
            yield return null;
    }
}
