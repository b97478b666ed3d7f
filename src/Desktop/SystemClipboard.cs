using static SDL.SDL3;

namespace Desktop;

/// <summary>Copies and pastes between the game and other programs.</summary>
internal sealed class SystemClipboard : IClipboard
{
    public string? Text
    {
        get => SDL_GetClipboardText();
        set => SDL_SetClipboardText(value ?? "");
    }
}
