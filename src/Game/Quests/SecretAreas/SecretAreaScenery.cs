namespace Game.Quests.SecretAreas;

/// <summary>The court around one stretch of the path, with its gardens.</summary>
public sealed class SecretAreaScenery : Component
{
    /// <summary>This many pictures take turns.</summary>
    private const int Pictures = 3;

    public Sprite ground = null!;

    /// <param name="stretch">Counted from the beginning of the path; what lies before it is below 0.</param>
    public void Show(int stretch) => ground.SpriteName = "secret_court_" + Utils.IntToString((stretch + Pictures) % Pictures);
}
