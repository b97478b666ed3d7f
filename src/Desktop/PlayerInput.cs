using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Tells the engine what mouse and keyboard do in the window.</summary>
internal sealed unsafe class PlayerInput(GameWindow window)
{
    private static readonly Vector2 Nowhere = new(-10_000);

    // Keys that a text field took when they went down mean nothing more when they come up.
    private readonly HashSet<SDL_Keycode> taken = [];
    private bool isDown;

    // The system's events tell neither of a release that went to another window, nor of the press that follows it.
    private bool isReleaseMissing;
    private bool wasReleased;
    private bool isTyping;
    private Box2 caret;

    public void Hear(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                if (isReleaseMissing)
                    LookForButton();
                Pointer.Feed(window.ToScreen(happened.motion.x, happened.motion.y), isDown);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                var place = window.ToScreen(happened.button.x, happened.button.y);
                // A click that was too quick to be seen in between.
                if (isReleaseMissing && wasReleased && !isDown)
                    Pointer.Feed(place, true);
                isReleaseMissing = wasReleased = false;
                isDown = happened.button.down;
                Pointer.Feed(place, isDown);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !isDown:
                Pointer.Feed(Nowhere, false);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Scroll(happened.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                TextInput.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Release(happened.key.key);
                break;
        }
    }

    /// <summary>Another window has mouse and keyboard, and gets what is let go there.</summary>
    public void LetGo()
    {
        if (!isDown)
            return;
        isDown = wasReleased = false;
        isReleaseMissing = true;
        Pointer.LetGo();
    }

    /// <summary>Once a frame: turns the system's text input on for a selected text field, and off after it.</summary>
    public void FollowTextField()
    {
        if (TextInput.IsWanted != isTyping)
        {
            isTyping = !isTyping;
            caret = Box2.Empty;
            if (isTyping)
                SDL_StartTextInput(window.Handle);
            else
                SDL_StopTextInput(window.Handle);
        }

        if (!isTyping || TextInput.CaretBox is var box && box == caret)
            return;
        caret = box;
        var corner = window.FromScreen(new Vector2(box.Left, box.Top));
        var other = window.FromScreen(new Vector2(box.Right, box.Bottom));
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)(other.X - corner.X), h = (int)(other.Y - corner.Y) };
        SDL_SetTextInputArea(window.Handle, &area, 0);
    }

    private void LookForButton()
    {
        const SDL_MouseButtonFlags left = SDL_MouseButtonFlags.SDL_BUTTON_LMASK;
        bool isHeld = (SDL_GetGlobalMouseState(null, null) & left) != 0;
        isDown = isHeld && wasReleased;
        // What the events have told is ahead of those that are still to be heard.
        wasReleased |= !isHeld && (SDL_GetMouseState(null, null) & left) != 0;
    }

    private void Press(in SDL_KeyboardEvent pressed)
    {
        if (EditKeys.IsForFullScreen(pressed.key, pressed.mod))
        {
            if (taken.Add(pressed.key))
                window.ToggleFullScreen();
            return;
        }

        if (EditKeys.Of(pressed.key, pressed.mod) is { } key
            && TextInput.Key(key, EditKeys.HasShift(pressed.mod), EditKeys.HasCommand(pressed.mod)))
            taken.Add(pressed.key);
    }

    private void Release(SDL_Keycode released)
    {
        if (taken.Remove(released))
            return;
        if (released == SDL_Keycode.SDLK_ESCAPE)
            Keys.Press(Key.Escape);
        else if (released is SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER)
            Keys.Press(Key.Enter);
    }
}
