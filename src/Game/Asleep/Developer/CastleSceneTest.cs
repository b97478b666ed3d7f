namespace Game.Asleep.Developer;

/// <summary>Lets developers look behind an object: takes it away for three seconds.</summary>
public sealed class CastleSceneTest : Component
{
    public void Hide()
    {
        SetActive(false);
        CallLater(Active, 3);
    }

    private void Active() => SetActive(true);
}
