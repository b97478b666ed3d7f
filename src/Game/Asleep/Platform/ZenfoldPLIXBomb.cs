namespace Game.Asleep.Platform;

/// <summary>Something to touch below the bridge that opens the overlay, and is seen only while the overlay wants it.</summary>
public class ZenfoldPLIXBomb : Component
{
    public void OnPress(bool isDown)
    {
        if (isDown)
            Object.SendUp(nameof(ZenfoldPLIX.PLIXStartGUI));
    }

    public virtual void PLIXOnVisibilityChange(bool visible) => Get<Widget>()?.On = visible;
}
