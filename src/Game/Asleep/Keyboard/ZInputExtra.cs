namespace Game.Asleep.Keyboard;

/// <summary>Where the keyboard and the text field are on the screen.</summary>
public sealed class ZInputExtra
{
    public ZRect? keyboard;
    public ZRect? android;
}
