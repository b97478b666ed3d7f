namespace Game.Asleep.Keyboard;

/// <summary>Whoever opened a text field and hears what is written in it.</summary>
public interface IZInputTarget
{
    void handleResut(ZInputResult result);
}
