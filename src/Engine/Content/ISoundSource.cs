namespace Engine.Content;

/// <summary>Where sounds come from that have no file. Their names are paths such as "Sound/ui_click".</summary>
public interface ISoundSource
{
    IEnumerable<string> Names { get; }

    SoundClip? Make(string name);
}
