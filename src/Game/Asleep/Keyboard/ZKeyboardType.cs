namespace Game.Asleep.Keyboard;

public enum ZKeyboardType
{
    TypeDefault = 0,
    TypeASCIICapable = 1,
    TypeNumberPad = 2,
    TypePhonePad = 3,
    TypeURL = 16,
    TypeEmailAddress = 32,
    TypeNamePhonePad = 192,
    TypeNumbersAndPunctuation = 4096,
}
