namespace Game.Home.Tutorial;

/// <summary>A light on the home screen that the tutorial switches on and off.</summary>
public sealed class HomeFTE : Component
{
    public Sprite? lightUI;

    protected override void Created() => lightUI?.SetActive(false);
}
