namespace Game.Asleep.Keyboard;

/// <summary>Something that the device's own keyboard types into.</summary>
public interface IZenfoldInput
{
    void setText(string text);

    bool needCloseKeyBoardWhenDone();
}
