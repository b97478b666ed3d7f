namespace Game.Assets.Audio;

/// <summary>
/// A sound system that is driven by events: it holds view objects with sounds, and an event's name sets some of them off.
/// The game runs without one; the sound banks are then silent.
/// </summary>
public interface ISoundMiddleware
{
    static ISoundMiddleware? Instance { get; set; }

    /// <summary>The object below which the sounds of the scene are.</summary>
    ViewObject Manager { get; }

    /// <summary>The events that sounds below the manager listen to.</summary>
    IEnumerable<string> EventNames { get; }

    /// <summary>False when nothing answers to the event.</summary>
    bool PostEvent(string eventName, SoundEventAction action);

    /// <summary>Takes over a view object with sounds under a name made of the destination, "_" and the object's name.</summary>
    void Load(ViewObject sounds, string destination);

    void Unload(string name);

    /// <summary>The component that groups an object's sounds; it is added when there is none.</summary>
    Component GroupOf(ViewObject sounds);

    bool IsPlaying(Component group);
}

public enum SoundEventAction { Play, Stop, Pause, Unpause }
