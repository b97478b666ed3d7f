namespace Game.Asleep.Keyboard;

/// <summary>Who draws the text field.</summary>
public enum ZIMType
{
    IM_NONE = 0,
    IM_NATIVE = 1,
    IM_ENGINE = 2,
}
