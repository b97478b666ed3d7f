namespace Game.Asleep.Pools;

/// <summary>A place in the current scene for what should end with it.</summary>
public sealed class SceneSingletonContainer : Component
{
    public static SceneSingletonContainer Instance =>
        World.FindComponent<SceneSingletonContainer>() ??
        new ViewObject(nameof(SceneSingletonContainer), World.Root).Add<SceneSingletonContainer>();
}
