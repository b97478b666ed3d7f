namespace Game.Home.Tutorial;

/// <summary>A light on the home screen that the tutorial switches on and off.</summary>
public class HomeFTE : Component
{
    public Sprite? lightUI;

    public void ShowFTEContent(int step) => lightUI?.SetActive(true);

    public void DisableFTEContent(int step) => lightUI?.SetActive(false);

    protected override void Created() => lightUI?.SetActive(false);
}
