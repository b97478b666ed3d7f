namespace Engine.Tweens;

/// <summary>A track of a clip with what it drives in one player's tree.</summary>
internal readonly record struct DrivenTrack(object Thing, Drive Drive, string Parts, Curve Curve)
{
    /// <summary>None when the object or its member doesn't exist.</summary>
    public static DrivenTrack? Find(ViewObject root, ClipTrack track)
    {
        if ((track.Path.Length == 0 ? root : root.Find(track.Path)) is not { } place)
            return null;
        string[] names = track.Field.Split('.', 2);
        string rest = names.Length > 1 ? names[1] : "";
        if (DrivenMember.Find(typeof(ViewObject), names[0]) is { } own)
            return new DrivenTrack(place, own, rest, track.Keys);
        foreach (var component in place.Components)
        {
            string[] member = component.GetType().Name == names[0] ? rest.Split('.', 2) : names;
            if (DrivenMember.Find(component.GetType(), member[0]) is { } drive)
                return new DrivenTrack(component, drive, member.Length > 1 ? member[1] : "", track.Keys);
        }

        return null;
    }

    public void Show(float time) => Drive(Thing, Parts, Curve, time);
}
