using SDL;

namespace Desktop;

/// <summary>What the machine's keys mean in a text field.</summary>
internal static class EditKeys
{
    private const SDL_Keymod Command = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI;

    /// <summary>On Windows Ctrl with Alt is AltGr, which types characters: with V an "@" in Czech, with A an "ą" in Polish.</summary>
    public static bool HasCommand(SDL_Keymod held) => (held & Command) != 0 && (held & SDL_Keymod.SDL_KMOD_ALT) == 0;

    public static bool HasShift(SDL_Keymod held) => (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0;

    /// <summary>F11, or Enter with Alt.</summary>
    public static bool IsForFullScreen(SDL_Keycode key, SDL_Keymod held) =>
        key == SDL_Keycode.SDLK_F11 || (key == SDL_Keycode.SDLK_RETURN && (held & SDL_Keymod.SDL_KMOD_ALT) != 0);

    /// <summary>None for keys that type a character or do nothing there.</summary>
    public static EditKey? Of(SDL_Keycode key, SDL_Keymod held) => key switch
    {
        SDL_Keycode.SDLK_LEFT => EditKey.Left,
        SDL_Keycode.SDLK_RIGHT => EditKey.Right,
        SDL_Keycode.SDLK_UP => EditKey.Up,
        SDL_Keycode.SDLK_DOWN => EditKey.Down,
        SDL_Keycode.SDLK_HOME => EditKey.Home,
        SDL_Keycode.SDLK_END => EditKey.End,
        SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
        SDL_Keycode.SDLK_DELETE => EditKey.Delete,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditKey.Enter,
        SDL_Keycode.SDLK_TAB => EditKey.Tab,
        SDL_Keycode.SDLK_ESCAPE => EditKey.Escape,
        SDL_Keycode.SDLK_A when HasCommand(held) => EditKey.SelectAll,
        SDL_Keycode.SDLK_C when HasCommand(held) => EditKey.Copy,
        SDL_Keycode.SDLK_X when HasCommand(held) => EditKey.Cut,
        SDL_Keycode.SDLK_V when HasCommand(held) => EditKey.Paste,
        _ => null,
    };
}
